import { useDeferredValue, useEffect, useState } from 'react';

/**
 * Returns the first `count` rows at once and the rest after they are painted, so a long list doesn't delay them.
 * `delay` holds the rest back for that many milliseconds.
 */
export function useFirstRowsFirst<Row>(rows: readonly Row[], count: number, delay = 0): readonly Row[] {
  const [isDue, setIsDue] = useState(delay === 0);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true), delay);
    return () => clearTimeout(timer);
  }, [delay]);
  return useDeferredValue(isDue, false) ? rows : rows.slice(0, count);
}
