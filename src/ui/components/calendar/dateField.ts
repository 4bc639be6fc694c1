import type { ReactNode } from 'react';

export interface DateFieldOptions {
  /** In `CALENDAR_PICKER_DATE_FORMAT`, or the empty text. */
  date: string;
  setDate: (date: string) => void;
  /** First and last day that may be chosen. */
  first?: Date;
  last?: Date;
  label?: string;
}

export interface DateFieldChoice {
  open: () => void;
  isOpen: boolean;
  calendar: ReactNode;
}
