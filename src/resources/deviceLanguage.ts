import { getLocales } from 'expo-localization';

/** The device's preferred language, such as "es-MX". */
export const deviceLanguage = (): string => getLocales()[0]?.languageTag ?? 'en';
