import type { DatePicker } from './types';

type ShowDateRange = DatePicker['showDateRangePicker'];

let showRange: ShowDateRange | undefined;

/** Android has no range dialog that can be called from here, so the interface kit offers one while it is mounted. */
export const offerDateRangeDialog = (show: ShowDateRange): (() => void) => {
  showRange = show;
  return () => {
    if (showRange === show) showRange = undefined;
  };
};

export const showDateRangeDialog: ShowDateRange = (request) =>
  showRange ? showRange(request) : Promise.reject(new Error('No date range dialog is mounted'));
