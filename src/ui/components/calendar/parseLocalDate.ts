import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';

import { SHORT_DATE_FORMAT } from '@core/utils/dates';

/**
 * Parses a server date string as a local date. `new Date()` would parse it as midnight UTC, which is the
 * previous day in US time zones.
 */
export const parseLocalDate = (text: string | null | undefined): Date | undefined => {
  const day = parse((text ?? '').slice(0, SHORT_DATE_FORMAT.length), SHORT_DATE_FORMAT, new Date());
  return isValid(day) ? day : undefined;
};
