import { useCallback, useRef } from 'react';

const maxTapInterval = 500;

/** Runs the action after the given number of consecutive taps. */
export function useMultiTap(taps: number, action: () => void): () => void {
  const series = useRef({ count: 0, last: 0 });

  return useCallback(() => {
    const now = Date.now();
    const { count, last } = series.current;
    const next = now - last <= maxTapInterval ? count + 1 : 1;
    series.current = { count: next === taps ? 0 : next, last: now };
    if (next === taps) action();
  }, [action, taps]);
}
