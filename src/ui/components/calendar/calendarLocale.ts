import type { Locale } from 'date-fns';
import { enUS } from 'date-fns/locale/en-US';
import { es } from 'date-fns/locale/es';

/** The date-fns locale for a language tag. Without a tag, date-fns defaults to the app language. */
export const calendarLocale = (tag: string | undefined): Locale | undefined =>
  tag === undefined ? undefined : tag.startsWith('es') ? es : enUS;
