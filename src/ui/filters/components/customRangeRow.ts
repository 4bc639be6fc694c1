import { FILTER_TYPE, QUICK_RANGE_KEY } from '../model';

/** All days are written in `SHORT_DATE_FORMAT`. */
export interface CustomDateRangeProps {
  checked: boolean;
  /** The member wants to choose the days; none has been chosen yet. */
  onCheck: () => void;
  /** The range in force, which may still be a quick one. */
  range: readonly string[];
  onRangeChange: (range: string[]) => void;
  /** With these days the calendars begin. */
  defaultRange: string[];
  earliest: string;
  latest: string;
}

export const customRowId = [QUICK_RANGE_KEY, FILTER_TYPE.DATE_RANGE, 'custom'].join('-');
