import { useDeferredValue } from 'react';

/** Returns the first `count` rows at once and the rest after they are painted, so a long list doesn't delay them. */
export function useFirstRowsFirst<Row>(rows: readonly Row[], count: number): readonly Row[] {
  const isMounted = useDeferredValue(true, false);
  return isMounted ? rows : rows.slice(0, count);
}
