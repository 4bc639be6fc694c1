import type { Locale } from 'date-fns';
import { enUS } from 'date-fns/locale/en-US';
import { es } from 'date-fns/locale/es';

/** The date library's names for a language tag; without one it uses the application's language. */
export const calendarLocale = (tag: string | undefined): Locale | undefined =>
  tag === undefined ? undefined : tag.startsWith('es') ? es : enUS;
