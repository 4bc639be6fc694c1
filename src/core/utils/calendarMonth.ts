import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';

import { CALENDAR_PICKER_DATE_FORMAT } from './dates';

/**
 * The same day of the next month ("right") or of the one before, or that month's last day when it is shorter.
 * A value that is no date gives the day one month before today.
 */
export const onCalendarMonthArrowPress = (value: string, direction: string): string => {
  const day = parse(value, CALENDAR_PICKER_DATE_FORMAT, new Date());
  const target = isValid(day) ? addMonths(day, direction === 'right' ? 1 : -1) : addMonths(new Date(), -1);
  return format(target, CALENDAR_PICKER_DATE_FORMAT);
};
