import { getLocales } from 'expo-localization';

/** The first language of the device's settings, such as "es-MX". */
export const deviceLanguage = (): string => getLocales()[0]?.languageTag ?? 'en';
