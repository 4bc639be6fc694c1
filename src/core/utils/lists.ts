export const isArrayWithLength = <T>(value: readonly T[] | null | undefined): value is readonly [T, ...T[]] =>
  Array.isArray(value) && value.length > 0;

/** The first item for each key, in list order. */
export function uniqueBy<T>(list: readonly T[], keyOf: (item: T) => unknown): T[] {
  const first = new Map<unknown, T>();
  for (const item of list) {
    const key = keyOf(item);
    if (!first.has(key)) first.set(key, item);
  }
  return [...first.values()];
}

function descending(a: unknown, b: unknown): number {
  if (typeof a === 'string' && typeof b === 'string') return b.localeCompare(a);
  if ((a as number) > (b as number)) return -1;
  return (a as number) < (b as number) ? 1 : 0;
}

/**
 * Returns a sorted copy, descending unless the order is "asc". Ascending is the exact reverse, including
 * records with equal keys.
 */
export function sortObjectArrayByKey<T extends object>(list: T[], key?: keyof T, order = 'desc'): T[] {
  if (!isArrayWithLength(list) || !key) return list;
  const sorted = [...list].sort((a, b) => descending(a[key], b[key]));
  return order === 'asc' ? sorted.reverse() : sorted;
}
