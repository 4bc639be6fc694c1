import type { TranslationTable } from './texts';

const marker = '_plural';

/**
 * The tables mark plurals with a "_plural" suffix, but i18next looks them up by plural category: "_other" in
 * English, "_other" and "_many" in Spanish.
 */
export function pluralForms(table: TranslationTable): TranslationTable {
  const result: TranslationTable = {};
  for (const [name, text] of Object.entries(table)) {
    result[name] =
      typeof text === 'string' || Array.isArray(text) ? text : pluralForms(text as TranslationTable);
    if (!name.endsWith(marker)) continue;
    const base = name.slice(0, -marker.length);
    result[`${base}_other`] = text;
    result[`${base}_many`] = text;
  }
  return result;
}
