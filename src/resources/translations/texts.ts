/**
 * A string in both languages. If `es` is omitted, Spanish falls back to English. Spanish-only keys omit `en`.
 */
export interface Text {
  readonly en?: string | readonly string[];
  readonly es?: string | readonly string[];
}

export interface TextTree {
  readonly [name: string]: Text | TextTree;
}

export type Language = 'en' | 'es';

/** One language's translations, in i18next's resource format. */
export interface TranslationTable {
  [name: string]: string | readonly string[] | TranslationTable;
}

const isText = (node: Text | TextTree): node is Text =>
  typeof node.en === 'string' ||
  typeof node.es === 'string' ||
  Array.isArray(node.en) ||
  Array.isArray(node.es);

/** Extracts one language from a text tree, omitting keys that the language lacks. */
export function textsIn(language: Language, tree: TextTree): TranslationTable {
  const table: TranslationTable = {};
  for (const [name, node] of Object.entries(tree)) {
    if (!isText(node)) {
      table[name] = textsIn(language, node);
      continue;
    }
    const text = node[language];
    if (text !== undefined) table[name] = text;
  }
  return table;
}
