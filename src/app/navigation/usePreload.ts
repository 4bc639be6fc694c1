import { useEffect } from 'react';

/** Gives the first screen time to render before preloading starts in the background. */
const delay = 1500;

export function usePreload(load: () => void): void {
  useEffect(() => {
    const timer = setTimeout(load, delay);
    return () => clearTimeout(timer);
  }, [load]);
}
