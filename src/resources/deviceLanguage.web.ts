/** The browser's first language. Asking for its number formats as well would hold the first screen up. */
export const deviceLanguage = (): string => navigator.language || 'en';
