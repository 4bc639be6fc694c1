import type { FlagContext } from './types';

const listeners = new Set<() => void>();

export const readFlag = (_name: string): boolean => false;
export const identify = (_context: FlagContext): Promise<void> => Promise.resolve();
export const onFlagsChange = (listener: () => void): (() => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
