import {
  allKeys,
  type Context,
  textsByKey,
  requirementsOf,
  resolveKey,
  variantsOf,
} from '../../src/resources/translations/contents.ts';
import { globalTextsInUse } from '../../src/resources/translations/global/inUse.ts';

import type { KeyPattern } from './keyPatterns.ts';
import type { Options, TextRead } from './textReads.ts';

/** The keys that match a pattern; with `includeNested`, also the keys that have a match as their prefix. */
function matching(pattern: KeyPattern, includeNested = false): readonly string[] {
  const parts = pattern.map((part) => part.replace(/[.$]/g, '\\$&')).join('.+');
  const isPrefix = /(^|\.)$/.test(pattern[pattern.length - 1]);
  const expression = new RegExp(`^${parts}${includeNested ? (isPrefix ? '' : '([._]|$)') : '$'}`);
  return allKeys.filter((key) => expression.test(key));
}

const format = (pattern: KeyPattern) => `"${pattern.join('…')}"`;

const contextIn = ({ values, open }: Options): Context => {
  if (!values.has('context')) return open ? 'unknown' : {};
  const is = values.get('context');
  return is === undefined ? 'unknown' : { is };
};

/** The error message for a key that isn't in the translation tables. */
function explainMissing(pattern: KeyPattern): string {
  const within = matching(pattern, true);
  const next = within.map((key) => key[pattern.join('').length]);
  if (pattern.length === 1 && next.includes('_'))
    return `${format(pattern)} has only variants: pass the context of one.`;
  if (pattern.length === 1 && next.includes('.'))
    return `${format(pattern)} holds texts, but is none itself.`;
  return `There is no text ${format(pattern)}.`;
}

/** The problem with this use of a key, if any: an unknown key, a missing value or the wrong variant. */
export function problemOf({ pattern, options }: TextRead): string | undefined {
  const [, globalName] = /^global\.(\w+)/.exec(pattern[0]) ?? [];
  if (globalName && !(globalName in globalTextsInUse)) return `${format(pattern)} isn't in global/inUse.ts.`;

  // A key outside a `t()` call may be a prefix of other keys.
  if (!options)
    return matching(pattern, true).length > 0 ? undefined : `There is no text ${format(pattern)}.`;

  const context = contextIn(options);
  const keys = pattern.length === 1 ? [pattern[0]] : matching(pattern);
  const found = keys.flatMap((key) => resolveKey(key, context));
  if (found.length === 0) {
    const mayBeEmpty = options.hasDefault && keys.some((key) => variantsOf(key).length > 0);
    return mayBeEmpty ? undefined : explainMissing(pattern);
  }
  if (options.values.has('context') && !keys.some((key) => variantsOf(key).length > 0)) {
    return `${format(pattern)} has no variants, so its context changes nothing.`;
  }
  if (!options.values.has('returnObjects') && found.some((key) => Array.isArray(textsByKey.en.get(key)))) {
    return `${format(pattern)} is a list: pass returnObjects.`;
  }
  // With a dynamic prefix, too many keys match to check their values.
  if (pattern[0] === '') return undefined;
  for (const key of keys) {
    const missing = requirementsOf(key, context).values.filter(
      (name) => !options.values.has(name) && !options.open,
    );
    const which = pattern.length === 1 ? format(pattern) : `${format(pattern)} can be "${key}", which`;
    if (missing.length > 0) return `${which} needs a value for ${missing.join(' and ')}.`;
  }
  return undefined;
}
