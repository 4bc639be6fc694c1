import type { InitOptions } from 'i18next';

/** Server values are sometimes passed to `t` and returned unchanged. Only real keys match this pattern. */
const isKey = (text: string) => /^\w+(\.[\w$-]+)+$/.test(text);

/** In production a missing translation shows its key. In development and tests it throws. */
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
