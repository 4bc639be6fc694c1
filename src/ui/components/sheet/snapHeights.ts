/** "33%" is a share of the screen's height; what a number means is up to the mode. */
export type SnapPoint = number | `${number}%`;
export type SnapPointsMode = 'percent' | 'mixed';

/** How high a sheet stands at each point. It never reaches under the status bar. */
export const snapHeights = (
  points: readonly SnapPoint[],
  mode: SnapPointsMode,
  screenHeight: number,
  topInset: number,
): number[] =>
  points.map((point) => {
    const isShare = mode === 'percent' || typeof point === 'string';
    const height = isShare ? (parseFloat(String(point)) / 100) * screenHeight : Number(point);
    return Math.round(Math.min(height, screenHeight - topInset));
  });

/** A fling carries the sheet on as far as it would get in this many seconds. */
const flingTime = 0.15;

/**
 * Where a sheet comes to rest that is let go at this height, with this speed downwards: the position of the
 * nearest point, or -1 for "closed".
 */
export const restingPosition = (
  heights: readonly number[],
  height: number,
  speed: number,
  canClose: boolean,
): number => {
  'worklet';
  const aim = height - speed * flingTime;
  const distance = (to: number) => Math.abs(to - aim);
  let nearest = canClose ? -1 : 0;
  for (let position = 0; position < heights.length; position += 1) {
    if (distance(heights[position]) < distance(nearest < 0 ? 0 : heights[nearest])) nearest = position;
  }
  return nearest;
};
