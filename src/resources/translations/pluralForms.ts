import type { TranslationTable } from './texts';

const marker = '_plural';

/**
 * The tables write a plural as the key and "_plural". The engine asks for a form by its name instead: English
 * has one besides the singular, Spanish two.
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
