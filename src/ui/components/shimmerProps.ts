export interface ShimmerProps {
  /** A highlight that fades to transparent on both sides. */
  gradient: string;
}

export const shimmerDuration = 1500;
