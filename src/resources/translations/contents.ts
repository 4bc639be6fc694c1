/*
 * Flattens both language tables into maps once, at load, and answers questions from them.
 * `requirementsOf` turns a key and context into concrete keys through `resolveKey`, scans their
 * texts for placeholders and `$t(...)` references, and follows those references recursively.
 */
import { englishTranslations, spanishTranslations } from './tables.ts';
import type { Language, TranslationTable } from './texts';

/** Lists the translation keys and the values each one requires. For tools and tests. */

type Content = string | readonly string[];

/**
 * Joins nested names with dots. A list of lines stays one entry, so arrays must be caught before
 * the recursion, which would split them by index.
 */
const flatten = (table: TranslationTable, path = ''): [string, Content][] =>
  Object.entries(table).flatMap(([name, node]): [string, Content][] =>
    typeof node === 'string' || Array.isArray(node)
      ? [[path + name, node as Content]]
      : flatten(node as TranslationTable, `${path}${name}.`),
  );

export const textsByKey: Record<Language, ReadonlyMap<string, Content>> = {
  en: new Map(flatten(englishTranslations.translation)),
  es: new Map(flatten(spanishTranslations.translation)),
};

/**
 * The union also keeps a key that only one language has.
 */
export const allKeys: readonly string[] = [...new Set([...textsByKey.en.keys(), ...textsByKey.es.keys()])];

const placeholdersIn = (line: string) => [...line.matchAll(/\{\{\s*(\w+)\s*\}\}/g)].map(([, name]) => name);

interface Nesting {
  key: string;
  options: Record<string, string>;
}

/**
 * Options are written with single quotes, so they are converted before parsing: `$t(a.b,
 * {'context': 'x'})` gives key `a.b` and context `x`. Options that still aren't valid JSON throw.
 */
const nestingsIn = (line: string): Nesting[] =>
  [...line.matchAll(/\$t\(([^,)]+)(?:,([^)]*))?\)/g)].map(([, key, options = '{}']) => ({
    key: key.trim(),
    options: JSON.parse(options.replaceAll("'", '"')),
  }));

/** The i18next context of a call. If it is only known at runtime, any variant may be used. */
export type Context = { is?: string } | 'unknown';

/**
 * Plurals are left out because `resolveKey` adds the plural of the key itself.
 */
const isVariantOf = (key: string) => (other: string) =>
  other.startsWith(`${key}_`) && !other.endsWith('_plural');

export const variantsOf = (key: string): readonly string[] => allKeys.filter(isVariantOf(key));

/** The keys that a call may resolve to, including plurals. */
export function resolveKey(key: string, context: Context): readonly string[] {
  const known = (name: string) => textsByKey.en.has(name) || textsByKey.es.has(name);
  const base = [key, `${key}_plural`].filter(known);
  if (context === 'unknown') return [...base, ...variantsOf(key)];
  const variant = `${key}_${context.is}`;
  // A known variant replaces the base and its plural; an unknown one falls back to them.
  return context.is !== undefined && known(variant) ? [variant] : base;
}

interface Needs {
  /** The interpolation values that the key requires. */
  values: readonly string[];
  /** The keys that the text nests, at any depth. */
  nested: readonly string[];
}

/**
 * `seen` is shared through the recursion, so texts that nest each other can't loop forever.
 */
export function requirementsOf(
  key: string,
  context: Context = {},
  languages: readonly Language[] = ['en', 'es'],
  seen = new Set<string>(),
): Needs {
  const values = new Set<string>();
  const nested = new Set<string>();
  for (const name of resolveKey(key, context).filter((found) => !seen.has(found))) {
    seen.add(name);
    // `resultsNear` also resolves to `resultsNear_plural`, so it needs `count` whatever its text
    // says.
    if (name.endsWith('_plural')) values.add('count');
    for (const line of languages.flatMap((language) => textsByKey[language].get(name) ?? [])) {
      placeholdersIn(line).forEach((value) => values.add(value));
      for (const { key: inner, options } of nestingsIn(line)) {
        // A nested text inherits the caller's context unless its own options set one.
        const innerContext = 'context' in options ? { is: options.context } : context;
        const inside = requirementsOf(inner, innerContext, languages, seen);
        [inner, ...inside.nested].forEach((found) => nested.add(found));
        // Values given in the nesting options are already supplied, so the caller need not pass
        // them.
        inside.values.filter((value) => !(value in options)).forEach((value) => values.add(value));
      }
    }
  }
  return { values: [...values].sort(), nested: [...nested] };
}
