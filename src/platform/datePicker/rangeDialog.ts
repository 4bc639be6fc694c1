import type { DatePicker } from './types';

type ShowDateRange = DatePicker['showDateRangePicker'];

let showRange: ShowDateRange | undefined;

/** Android has no range dialog we can call, so the UI kit registers its own while mounted. */
export const registerDateRangeDialog = (show: ShowDateRange): (() => void) => {
  showRange = show;
  return () => {
    if (showRange === show) showRange = undefined;
  };
};

export const showDateRangeDialog: ShowDateRange = (request) =>
  showRange ? showRange(request) : Promise.reject(new Error('No date range dialog is mounted'));
