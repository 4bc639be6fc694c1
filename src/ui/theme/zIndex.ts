/** z-index values of floating elements. */
export const APP_Z_INDEX = {
  MAP_OVERLAY: 200,
  MAP_LIST_SHEET: 500,
  MAP_DETAIL_SHEET: 550,
  /** Above every sheet, so that a minimized chat can be opened again. */
  CHAT: 600,
  TOAST: 200000,
} as const;
