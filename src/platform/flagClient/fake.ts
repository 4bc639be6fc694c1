import type { FlagContext } from './types';

/** Test double for the flag client: every flag is off until a test turns it on. */
const values = new Map<string, boolean>();
const listeners = new Set<() => void>();

export function setFlags(changes: Readonly<Record<string, boolean>>): void {
  for (const [name, value] of Object.entries(changes)) values.set(name, value);
  listeners.forEach((listener) => listener());
}

export const prepareFlags = async (): Promise<void> => undefined;
export const readFlag = (name: string): boolean => values.get(name) ?? false;

let context: FlagContext | undefined;
export const identifiedContext = () => context;
export const identify = async (next: FlagContext): Promise<void> => void (context = next);

export function onFlagsChange(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
