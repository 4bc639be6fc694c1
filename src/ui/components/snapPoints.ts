import { fullSnapPoint } from './sheet/sheetMetrics';
import type { SnapPoint } from './sheet/snapHeights';

export { maxiOSSnapPoint } from './sheet/maxiOSSnapPoint';
export { fullSnapPoint };

/** Snap points for "mixed" mode: fully expanded, a third of the screen, and collapsed to a strip. */
export const defaultSnapPoints: SnapPoint[] = [`${fullSnapPoint}%`, '33%', 90];
