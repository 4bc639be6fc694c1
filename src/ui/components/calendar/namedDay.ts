import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';

import { SHORT_DATE_FORMAT } from '@core/utils/dates';

/**
 * The day that a date text of the server names, in the phone's time zone. The platform's own reading takes it for
 * midnight UTC, which is the day before in America.
 */
export const namedDay = (text: string | null | undefined): Date | undefined => {
  const day = parse((text ?? '').slice(0, SHORT_DATE_FORMAT.length), SHORT_DATE_FORMAT, new Date());
  return isValid(day) ? day : undefined;
};
