import type { InitOptions } from 'i18next';

/** Data of the server is looked up now and then, and comes back as it is. Only keys have this form. */
const isKey = (text: string) => /^\w+(\.[\w$-]+)+$/.test(text);

/**
 * Members see a key that has no text as it is. Developers and tests get an error: the key is wrong, or the area
 * that shows it doesn't register its group.
 */
export const failOnMissingTexts: InitOptions = {
  saveMissing: true,
  missingKeyHandler: (_languages, _namespace, key, _fallback, _update, { defaultValue }) => {
    if (isKey(key) && defaultValue === undefined) throw new Error(`No registered text is called "${key}"`);
  },
  missingInterpolationHandler: (text, [, name]: RegExpExecArray, options) => {
    if (!(name.trim() in options)) throw new Error(`Nothing is given for ${name.trim()} in "${text}"`);
    return '';
  },
};
