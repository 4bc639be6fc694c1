import type { DatePicker } from './types';

const unavailable = () => Promise.reject(new Error('Only Android has date dialogs'));

/** iOS and web use an on-screen calendar instead of these dialogs. */
export const DatePickerModule: DatePicker = {
  showDatePicker: unavailable,
  showDateRangePicker: unavailable,
};
