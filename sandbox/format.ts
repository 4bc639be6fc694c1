import { format } from 'date-fns/format';

export const roundToCents = (amount: number) => Math.round(amount * 100) / 100;

/** The local date in the API's format. */
export const apiDate = (date: Date | number) => format(date, 'yyyy-MM-dd');

export const fullName = ({ firstName, lastName }: { firstName: string; lastName: string }) =>
  `${firstName} ${lastName}`;
