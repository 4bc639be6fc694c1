import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';

import { showDateRangeDialog } from './rangeDialog';
import type { DateChoice, DatePicker } from './types';
import { localDay, utcDay } from './utcDays';

export const DatePickerModule: DatePicker = {
  showDatePicker: ({ selection, calendarConstraints: { start, end } }) =>
    new Promise<DateChoice>((resolve, reject) => {
      DateTimePickerAndroid.open({
        mode: 'date',
        value: localDay(selection),
        minimumDate: localDay(start),
        maximumDate: localDay(end),
        onValueChange: (_event, day) => resolve({ selectedDate: utcDay(day) }),
        onDismiss: () => resolve({}),
        onError: reject,
      });
    }),
  showDateRangePicker: showDateRangeDialog,
};
