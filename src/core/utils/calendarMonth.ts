import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';

import { CALENDAR_PICKER_DATE_FORMAT } from './dates';

/**
 * Returns the same day in the next ("right") or previous month, clamped to that month's last day. An invalid
 * date falls back to one month before today.
 */
export const onCalendarMonthArrowPress = (value: string, direction: string): string => {
  const day = parse(value, CALENDAR_PICKER_DATE_FORMAT, new Date());
  const target = isValid(day) ? addMonths(day, direction === 'right' ? 1 : -1) : addMonths(new Date(), -1);
  return format(target, CALENDAR_PICKER_DATE_FORMAT);
};
