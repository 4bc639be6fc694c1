import { createInstance } from 'i18next';
import { initReactI18next } from 'react-i18next';

import { deviceLanguage } from './deviceLanguage';
import { failOnMissingTexts } from './missingTexts';
import { pluralForms } from './translations/pluralForms';
import { type Language, textsIn, type TextTree } from './translations/texts';

const languages: readonly Language[] = ['en', 'es'];

/** Strips the region from a language tag: "es-MX" becomes "es". */
export const formatLanguage = (tag: string): string => tag.split('-')[0];

/** The shared i18next instance. Its language, "en" or "es", is detected once at startup and never changes. */
export const i18n = createInstance();

void i18n.use(initReactI18next).init({
  lng: formatLanguage(deviceLanguage()) === 'es' ? 'es' : 'en',
  fallbackLng: 'en',
  resources: {},
  interpolation: { escapeValue: false },
  // An empty string hides that part of a screen; without this the key would be shown.
  returnEmptyString: true,
  // Translations are bundled, so initialize synchronously for code that reads them at import time.
  initAsync: false,
  // There is only one namespace, and server values used as keys may contain a colon.
  nsSeparator: false,
  ...(__DEV__ && failOnMissingTexts),
});

/** Registers translations. The app does this twice, so that the sign-in screen loads only its own. */
export const registerTexts = (texts: TextTree): void => {
  for (const language of languages) {
    i18n.addResourceBundle(language, 'translation', pluralForms(textsIn(language, texts)), true, true);
  }
};
