import { fullSnapPoint } from './sheet/sheetMeasures';
import type { SnapPoint } from './sheet/snapHeights';

export { maxiOSSnapPoint } from './sheet/maxiOSSnapPoint';
export { fullSnapPoint };

/** For a sheet in the "mixed" mode: fully up, a third of the screen, and a strip at the lower edge. */
export const defaultSnapPoints: SnapPoint[] = [`${fullSnapPoint}%`, '33%', 90];
