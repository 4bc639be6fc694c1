import { useEffect } from 'react';

/** Once the first screen stands, what comes next is fetched behind it. */
const delay = 1500;

export function useLoadAhead(load: () => void): void {
  useEffect(() => {
    const timer = setTimeout(load, delay);
    return () => clearTimeout(timer);
  }, [load]);
}
