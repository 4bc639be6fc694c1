import { useEffect, useState } from 'react';

import { registerDateRangeDialog } from '@platform/datePicker/rangeDialog';
import type { DateRangeChoice, DateRangeRequest } from '@platform/datePicker/types';
import { localDay, utcDay } from '@platform/datePicker/utcDays';

import { DateRangeDialog } from './calendar/DateRangeDialog';

interface Pending extends DateRangeRequest {
  resolve: (choice: DateRangeChoice) => void;
}

/** Renders the dialog for `DatePickerModule.showDateRangePicker`. Mounted once, next to the screens. */
export const DateRangeHost = () => {
  const [pending, setPending] = useState<Pending>();

  useEffect(
    () => registerDateRangeDialog((request) => new Promise((resolve) => setPending({ ...request, resolve }))),
    [],
  );

  if (!pending) return null;
  const close = (choice: DateRangeChoice) => {
    setPending(undefined);
    pending.resolve(choice);
  };
  return (
    <DateRangeDialog
      first={localDay(pending.calendarConstraints.start)}
      last={localDay(pending.calendarConstraints.end)}
      onChoose={(start, end) => close({ startDate: utcDay(start), endDate: utcDay(end) })}
      onClose={() => close({})}
    />
  );
};
