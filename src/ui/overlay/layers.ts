import type { ReactNode } from 'react';

interface LayerEntry {
  id: string;
  zIndex: number;
  content: ReactNode;
}

let entries: readonly LayerEntry[] = [];
const listeners = new Set<() => void>();

const store = (next: readonly LayerEntry[]) => {
  entries = next;
  listeners.forEach((listener) => listener());
};

/** Store of the mounted layers, lowest z-index first. */
export const layers = {
  read: () => entries,
  subscribe: (listener: () => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
  put: (entry: LayerEntry) => {
    const others = entries.filter(({ id }) => id !== entry.id);
    const below = others.filter(({ zIndex }) => zIndex <= entry.zIndex);
    store([...below, entry, ...others.slice(below.length)]);
  },
  remove: (removed: string) => store(entries.filter(({ id }) => id !== removed)),
  hasHost: () => listeners.size > 0,
};
