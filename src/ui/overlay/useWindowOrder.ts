import { useLayoutEffect, useState, useSyncExternalStore } from 'react';

/** The phone has taken a closed window away by then. */
const removalTime = 100;

const wanted = new Set<symbol>();
/** Those that fade out are among them. */
const open = new Set<symbol>();
let leaving = 0;
const listeners = new Set<() => void>();

const tell = () => listeners.forEach((listener) => listener());

const openWanted = () => {
  if (leaving === 0) wanted.forEach((id) => open.add(id));
  tell();
};

const close = (id: symbol, fadeTime: number) => {
  wanted.delete(id);
  if (!open.has(id)) return;
  leaving += 1;
  setTimeout(() => {
    if (!wanted.has(id)) open.delete(id);
    tell();
  }, fadeTime);
  setTimeout(() => {
    leaving -= 1;
    openWanted();
  }, fadeTime + removalTime);
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

/**
 * Whether a window is open: it stays while it fades, and waits to open until others have closed. iOS forgets a
 * window that is to open in that moment, as a question does that follows "Loading".
 */
export const useWindowOrder = (isVisible: boolean, fadeTime: number): boolean => {
  const [id] = useState(() => Symbol());

  // React runs the clean-ups of a change first: what closes says so before anything opens.
  useLayoutEffect(() => {
    if (!isVisible) return undefined;
    wanted.add(id);
    openWanted();
    return () => close(id, fadeTime);
  }, [id, isVisible, fadeTime]);

  return useSyncExternalStore(subscribe, () => open.has(id));
};
