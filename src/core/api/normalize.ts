/** For `transformResponse` and sagas: each returns a safe value whatever the server sent. */

export const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The records of a list. Drops nulls and other non-objects; anything but a list gives an empty one. */
export const recordsOf = <Item>(list: readonly (Item | null | undefined)[] | null | undefined): Item[] =>
  Array.isArray(list) ? (list.filter(isRecord) as Item[]) : [];

/** Some records have one of these in place of an unknown date, or of one that never comes. */
const placeholderDate = /^(((0001|1900)-01-01|9999-12-31)([T ].*)?|01\/01\/(0001|1900)|12\/31\/9999)$/;

/** The trimmed text of a string or a number. Undefined for anything else, and for a placeholder date. */
export const textOf = (value: unknown): string | undefined => {
  if (typeof value === 'string') {
    const text = value.trim();
    return placeholderDate.test(text) ? undefined : text;
  }
  return typeof value === 'number' && Number.isFinite(value) ? String(value) : undefined;
};

/** An API date without the time that some come with, so that dates can be compared as text. */
export const dateOf = (value: unknown): string | undefined =>
  textOf(value)?.replace(/^(\d{4}-\d\d-\d\d).*/, '$1');

/** The last day of a period. One without an end keeps its placeholder, which is later than any other date. */
export const endDateOf = (value: unknown): string | undefined =>
  /^\s*(9999-\d\d-\d\d)/.exec(String(value))?.[1] ?? dateOf(value);

/** Some records fill a missing phone number with zeros. */
export const phoneOf = (value: unknown): string | undefined => {
  const number = textOf(value);
  return number && /[1-9]/.test(number) ? number : undefined;
};

export const textOrEmpty = (value: unknown): string => textOf(value) ?? '';

/** An id that goes back to the server keeps the type that it came with. Compare such ids with `isSameId`. */
export type ServerId = string | number;

/** The id as it was sent, also with blanks at its end, or an empty string. */
export const idOf = (value: unknown): ServerId => (textOf(value) ? (value as ServerId) : '');

export const isSameId = (id: ServerId | undefined, other: ServerId | undefined): boolean =>
  String(id).trim() === String(other).trim();

/** A number or a numeric string as a number, anything else undefined. */
export const numberOf = (value: unknown): number | undefined => {
  const number = typeof value === 'string' && value.trim() !== '' ? Number(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : undefined;
};

/** A copy of the record in which the named fields are strings or undefined. */
export const withTexts = <Item extends object>(record: Item, ...fields: (keyof Item)[]): Item => {
  const copy = { ...record };
  for (const field of fields) copy[field] = textOf(record[field]) as Item[keyof Item];
  return copy;
};
