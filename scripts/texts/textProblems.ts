import {
  allKeys,
  type Context,
  textsByKey,
  needsOf,
  resolveKey,
  variantsOf,
} from '../../src/resources/translations/contents.ts';

import type { KeyPattern } from './keyPatterns.ts';
import type { Options, TextRead } from './textReads.ts';

/** The keys that a pattern can become; with `andBelow`, also those that have such a key for a beginning. */
export function matching(pattern: KeyPattern, andBelow = false): readonly string[] {
  const parts = pattern.map((part) => part.replace(/[.$]/g, '\\$&')).join('.+');
  const isBeginning = /(^|\.)$/.test(pattern[pattern.length - 1]);
  const expression = new RegExp(`^${parts}${andBelow ? (isBeginning ? '' : '([._]|$)') : '$'}`);
  return allKeys.filter((key) => expression.test(key));
}

const write = (pattern: KeyPattern) => `"${pattern.join('…')}"`;

const contextIn = ({ values, open }: Options): Context => {
  if (!values.has('context')) return open ? 'unknown' : {};
  const is = values.get('context');
  return is === undefined ? 'unknown' : { is };
};

/** Why a key that the tables don't hold can't be shown. */
function explainMissing(pattern: KeyPattern): string {
  const within = matching(pattern, true);
  const next = within.map((key) => key[pattern.join('').length]);
  if (pattern.length === 1 && next.includes('_'))
    return `${write(pattern)} has only variants: pass the context of one.`;
  if (pattern.length === 1 && next.includes('.')) return `${write(pattern)} holds texts, but is none itself.`;
  return `There is no text ${write(pattern)}.`;
}

/** What a member would see go wrong at this place: a bare key, a gap in a sentence, the wrong variant. */
export function problemOf({ pattern, options }: TextRead): string | undefined {
  // A key without a call may be the beginning of others.
  if (!options) return matching(pattern, true).length > 0 ? undefined : `There is no text ${write(pattern)}.`;

  const context = contextIn(options);
  const keys = pattern.length === 1 ? [pattern[0]] : matching(pattern);
  const found = keys.flatMap((key) => resolveKey(key, context));
  if (found.length === 0) {
    const mayBeEmpty = options.hasDefault && keys.some((key) => variantsOf(key).length > 0);
    return mayBeEmpty ? undefined : explainMissing(pattern);
  }
  if (options.values.has('context') && !keys.some((key) => variantsOf(key).length > 0)) {
    return `${write(pattern)} has no variants, so its context changes nothing.`;
  }
  if (!options.values.has('returnObjects') && found.some((key) => Array.isArray(textsByKey.en.get(key)))) {
    return `${write(pattern)} is a list: pass returnObjects.`;
  }
  // Too many texts end like this to tell which one it is.
  if (pattern[0] === '') return undefined;
  for (const key of keys) {
    const missing = needsOf(key, context).values.filter((name) => !options.values.has(name) && !options.open);
    const which = pattern.length === 1 ? write(pattern) : `${write(pattern)} can be "${key}", which`;
    if (missing.length > 0) return `${which} needs a value for ${missing.join(' and ')}.`;
  }
  return undefined;
}
