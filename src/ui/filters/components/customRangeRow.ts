import { FILTER_TYPE, QUICK_RANGE_KEY } from '../model';

/** All dates are in `SHORT_DATE_FORMAT`. */
export interface CustomDateRangeProps {
  checked: boolean;
  /** Called when the custom row is selected, before any date is picked. */
  onCheck: () => void;
  /** The current range, which may still be a quick range. */
  range: readonly string[];
  onRangeChange: (range: string[]) => void;
  /** The calendars' initial dates. */
  defaultRange: string[];
  earliest: string;
  latest: string;
}

export const customRowId = [QUICK_RANGE_KEY, FILTER_TYPE.DATE_RANGE, 'custom'].join('-');
