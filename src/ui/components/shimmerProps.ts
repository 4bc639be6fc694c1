export interface ShimmerProps {
  /** Gradient from the base color to the highlight and back. */
  gradient: string;
}

export const shimmerDuration = 1500;
