/** "33%" is a percentage of the screen height; a number's unit depends on `SnapPointsMode`. */
export type SnapPoint = number | `${number}%`;
export type SnapPointsMode = 'percent' | 'mixed';

/** The sheet's height at each snap point, capped so it stays below the status bar. */
export const snapHeights = (
  points: readonly SnapPoint[],
  mode: SnapPointsMode,
  screenHeight: number,
  topInset: number,
): number[] =>
  points.map((point) => {
    const isPercent = mode === 'percent' || typeof point === 'string';
    const height = isPercent ? (parseFloat(String(point)) / 100) * screenHeight : Number(point);
    return Math.round(Math.min(height, screenHeight - topInset));
  });

/** How far ahead a fling is projected, in seconds. */
const flingTime = 0.15;

/**
 * Index of the snap point to settle at, given the height and downward velocity on release, or -1 to close.
 */
export const nearestSnapIndex = (
  heights: readonly number[],
  height: number,
  speed: number,
  canClose: boolean,
): number => {
  'worklet';
  const projected = height - speed * flingTime;
  const distance = (to: number) => Math.abs(to - projected);
  let nearest = canClose ? -1 : 0;
  for (let position = 0; position < heights.length; position += 1) {
    if (distance(heights[position]) < distance(nearest < 0 ? 0 : heights[nearest])) nearest = position;
  }
  return nearest;
};
