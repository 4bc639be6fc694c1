import { format } from 'date-fns/format';

import { SHORT_DATE_FORMAT } from '../src/core/utils/dates.ts';

export const roundToCents = (amount: number) => Math.round(amount * 100) / 100;

/** The local date in the API's format. */
export const apiDate = (date: Date | number) => format(date, SHORT_DATE_FORMAT);

export const fullName = ({ firstName, lastName }: { firstName: string; lastName: string }) =>
  `${firstName} ${lastName}`;
