import type { DatePicker } from './types';

const unavailable = () => Promise.reject(new Error('Only Android has date dialogs'));

/** Elsewhere a calendar on the screen takes the place of the dialogs. */
export const DatePickerModule: DatePicker = {
  showDatePicker: unavailable,
  showDateRangePicker: unavailable,
};
