import type { RegionDelta } from '@platform/map/types';

export const DEFAULT_REGION_DELTA: RegionDelta = { latitudeDelta: 0.06, longitudeDelta: 0.06 };

/** Positions are indexes into a sheet's snap points, highest first. */
export const LIST_SHEET_POSITION = { FULL: 0, SHORT: 1, MINIMIZED: 2 } as const;
export const DETAIL_SHEET_POSITION = { FULL: 0, SHORT: 1, CLOSED: 2 } as const;

/** The icon of the detail sheet's back button. */
export const DETAIL_SHEET_BACK_MODE = { BACK: 'back', DOWN: 'down' } as const;

/** The app that a detail view failed to open. */
export const DETAIL_SHEET_OPEN_ERROR_CONTEXT = { MAP: 'map', PHONE: 'phone' } as const;

type ValueOf<Table> = Table[keyof Table];

export type ListSheetPosition = ValueOf<typeof LIST_SHEET_POSITION>;
export type DetailSheetPosition = ValueOf<typeof DETAIL_SHEET_POSITION>;
export type DetailSheetBackMode = ValueOf<typeof DETAIL_SHEET_BACK_MODE>;
export type DetailSheetOpenErrorContext = ValueOf<typeof DETAIL_SHEET_OPEN_ERROR_CONTEXT>;
