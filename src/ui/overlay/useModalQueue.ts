import { useLayoutEffect, useState, useSyncExternalStore } from 'react';

/** Time allowed for the OS to remove a closed modal, in milliseconds. */
const removalTime = 100;

const requested = new Set<symbol>();
/** Includes modals that are fading out. */
const open = new Set<symbol>();
let closingCount = 0;
const listeners = new Set<() => void>();

const notify = () => listeners.forEach((listener) => listener());

const openRequested = () => {
  if (closingCount === 0) requested.forEach((id) => open.add(id));
  notify();
};

const close = (id: symbol, fadeTime: number) => {
  requested.delete(id);
  if (!open.has(id)) return;
  closingCount += 1;
  setTimeout(() => {
    if (!requested.has(id)) open.delete(id);
    notify();
  }, fadeTime);
  setTimeout(() => {
    closingCount -= 1;
    openRequested();
  }, fadeTime + removalTime);
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

/**
 * Whether a modal is presented. It stays presented while fading out, and waits for closing modals before it
 * opens: iOS drops a modal presented while another is being dismissed, e.g. a confirmation after "Loading".
 */
export const useModalQueue = (isVisible: boolean, fadeTime: number): boolean => {
  const [id] = useState(() => Symbol());

  // React runs effect cleanups first, so closing modals are registered before any opens.
  useLayoutEffect(() => {
    if (!isVisible) return undefined;
    requested.add(id);
    openRequested();
    return () => close(id, fadeTime);
  }, [id, isVisible, fadeTime]);

  return useSyncExternalStore(subscribe, () => open.has(id));
};
