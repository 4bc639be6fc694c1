import { setDefaultOptions } from 'date-fns';
import { es } from 'date-fns/locale/es';
import { createInstance } from 'i18next';
import { initReactI18next } from 'react-i18next';

import { deviceLanguage } from './deviceLanguage';
import { failOnMissingTexts } from './missingTexts';
import { pluralForms } from './translations/pluralForms';
import { type Language, textsIn, type TextTree } from './translations/texts';

const languages: readonly Language[] = ['en', 'es'];

/** The part of a language tag before its region: "es" of "es-MX". */
export const formatLanguage = (tag: string): string => tag.split('-')[0];

/** The one translation engine. The language is found once; nothing changes it while the application runs. */
export const i18n = createInstance();

void i18n.use(initReactI18next).init({
  lng: deviceLanguage(),
  fallbackLng: 'en',
  resources: {},
  interpolation: { escapeValue: false },
  // An empty text means that a part of a screen is left out; without this it would show its key.
  returnEmptyString: true,
  // The tables are compiled in, so a text is there at once, also for code that reads one while it loads.
  initAsync: false,
  // There is one namespace, and data that is looked up may hold a colon.
  nsSeparator: false,
  ...(__DEV__ && failOnMissingTexts),
});

setDefaultOptions({ locale: formatLanguage(i18n.language) === 'es' ? es : undefined });

/**
 * Puts a group of texts under its place in the tables, such as `registerTexts({ screens: claimsTexts })`.
 * A feature registers what it shows in a file `texts.ts` that its entrance imports, so that the sign-in screen
 * doesn't pay for it. A test finds the texts that are shown and not registered.
 */
export const registerTexts = (texts: TextTree): void => {
  for (const language of languages) {
    i18n.addResourceBundle(language, 'translation', pluralForms(textsIn(language, texts)), true, true);
  }
};
