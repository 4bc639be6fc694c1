/** Named spring configs. `mass` defaults to 1 in the animation library. */
export const animations = {
  bouncy: { damping: 9, mass: 0.9, stiffness: 150 },
  lazy: { damping: 18, stiffness: 50 },
  medium: { damping: 18, stiffness: 80 },
  quick: { damping: 20, mass: 1.2, stiffness: 250 },
  sheetFrame: { damping: 35, mass: 1, stiffness: 370 },
  slow: { damping: 15, stiffness: 40 },
  smooth: { damping: 10, mass: 0.1, stiffness: 30 },
  tooltip: { damping: 10, mass: 0.9, stiffness: 100 },
} as const;
