import { useEffect, useState } from 'react';

import { offerDateRangeDialog } from '@platform/datePicker/rangeDialog';
import type { DateRangeChoice, DateRangeRequest } from '@platform/datePicker/types';
import { localDay, utcDay } from '@platform/datePicker/utcDays';

import { DateRangeDialog } from './calendar/DateRangeDialog';

interface Pending extends DateRangeRequest {
  answer: (choice: DateRangeChoice) => void;
}

/** Shows what `DatePickerModule.showDateRangePicker` asks for. It is mounted once, beside the screens. */
export const DateRangeHost = () => {
  const [pending, setPending] = useState<Pending>();

  useEffect(
    () => offerDateRangeDialog((request) => new Promise((answer) => setPending({ ...request, answer }))),
    [],
  );

  if (!pending) return null;
  const close = (choice: DateRangeChoice) => {
    setPending(undefined);
    pending.answer(choice);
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
