import { format } from 'date-fns/format';

import { AppMonitoringUtils } from '@core/analytics/monitoring';
import { CALENDAR_PICKER_DATE_FORMAT, getUTCDatesInRange } from '@core/utils/dates';
import { DatePickerModule } from '@platform/datePicker';
import { localDay, utcDay } from '@platform/datePicker/utcDays';

import type { DatePickerState, DateFieldOptions } from './dateField';

/** Opens the native date picker, which always starts on the earliest selectable date. */
export const useDatePicker = ({ setDate, first, last }: DateFieldOptions): DatePickerState => {
  const open = async () => {
    if (!first || !last) return;
    const [start, end] = [utcDay(first), utcDay(last)];
    try {
      const { selectedDate } = await DatePickerModule.showDatePicker({
        selection: start,
        calendarConstraints: {
          start,
          end,
          selectableDays: getUTCDatesInRange(new Date(start), new Date(end)),
        },
      });
      if (selectedDate !== undefined) setDate(format(localDay(selectedDate), CALENDAR_PICKER_DATE_FORMAT));
    } catch (error) {
      AppMonitoringUtils.logError(String(error), -1);
    }
  };
  return { open: () => void open(), isOpen: false, calendar: null };
};
