import type { ReactNode } from 'react';

export interface DateFieldOptions {
  /** In `CALENDAR_PICKER_DATE_FORMAT`, or an empty string. */
  date: string;
  setDate: (date: string) => void;
  /** Earliest and latest selectable dates. */
  first?: Date;
  last?: Date;
  label?: string;
}

export interface DatePickerState {
  open: () => void;
  isOpen: boolean;
  calendar: ReactNode;
}
