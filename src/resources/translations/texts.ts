/**
 * A text in both languages, side by side. Spanish may be left out: a Spanish reader then gets the English
 * text. A key that only Spanish has leaves out `en`.
 */
export interface Text {
  readonly en?: string | readonly string[];
  readonly es?: string | readonly string[];
}

export interface TextTree {
  readonly [name: string]: Text | TextTree;
}

export type Language = 'en' | 'es';

/** One language's table, as the translation engine takes it. */
export interface TranslationTable {
  [name: string]: string | readonly string[] | TranslationTable;
}

const isText = (node: Text | TextTree): node is Text =>
  typeof node.en === 'string' ||
  typeof node.es === 'string' ||
  Array.isArray(node.en) ||
  Array.isArray(node.es);

/** Takes one language out of a tree of texts; keys which that language lacks are left out. */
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
