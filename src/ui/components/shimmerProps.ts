export interface ShimmerProps {
  /** From the ground over the light back to the ground. */
  gradient: string;
}

export const sweepTime = 1500;
