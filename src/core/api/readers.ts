import { isRecord, recordsOf } from './normalize';

/** Turns whatever the server sent into a value of the declared type. `normalize.ts` has those for single values. */
export type Reader<Value> = (value: unknown) => Value;

const fieldsOf = (value: unknown) => (isRecord(value) ? value : {}) as Record<string, unknown>;

/** Reads a record field by field. The compiler demands a reader for every field of the type. */
export const record =
  <Shape>(readers: { [Field in keyof Required<Shape>]: Reader<Shape[Field]> }): Reader<Shape> =>
  (value) => {
    const fields = fieldsOf(value);
    const result: Record<string, unknown> = {};
    for (const name in readers) result[name] = readers[name](fields[name]);
    return result as Shape;
  };

/** Drops the entries that aren't records and those that the reader rejects. */
export const listOf =
  <Item>(read: Reader<Item | undefined>): Reader<Item[]> =>
  (value) =>
    recordsOf(value as unknown[]).flatMap((item) => read(item) ?? []);

export const mapOf =
  <Item>(read: Reader<Item | undefined>): Reader<Record<string, Item>> =>
  (value) => {
    const fields = fieldsOf(value);
    const result: Record<string, Item> = {};
    for (const key of Object.keys(fields)) {
      const item = isRecord(fields[key]) ? read(fields[key]) : undefined;
      if (item !== undefined) result[key] = item;
    }
    return result;
  };

/** A response of the wrong kind throws, so that it shows as a failure and not as "nothing found". */
const expecting =
  (isExpected: (value: unknown) => boolean) =>
  <Value>(read: Reader<Value>): Reader<Value> =>
  (value) => {
    if (!isExpected(value)) throw new Error('The response has an unexpected form.');
    return read(value);
  };

export const recordResponse = expecting(isRecord);
export const listResponse = <Item>(read: Reader<Item | undefined>) => expecting(Array.isArray)(listOf(read));

export const flag: Reader<boolean> = (value) => value === true;

const link: Reader<{ href: string } | undefined> = (value) => {
  const { href } = fieldsOf(value);
  return typeof href === 'string' && href ? { href } : undefined;
};

export const links = mapOf(link);
