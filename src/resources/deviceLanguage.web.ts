/** The browser's preferred language. Also querying its number formats would delay the first screen. */
export const deviceLanguage = (): string => navigator.language || 'en';
