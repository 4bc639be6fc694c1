import type { FlagContext, VendorClient } from './types';

export type { FlagContext } from './types';

const listeners = new Set<() => void>();
const notifyListeners = () => listeners.forEach((listener) => listener());

let context: FlagContext | undefined;
let identifiedAt = 0;
let loading: Promise<VendorClient> | undefined;
let client: VendorClient | undefined;

async function load(): Promise<VendorClient> {
  const { startVendorClient } = await import('./vendorClient');
  const startedFor = context ?? { kind: 'device', key: 'device' };
  client = await startVendorClient(startedFor);
  client.onChange(notifyListeners);
  if (context && context !== startedFor) await client.identify(context);
  notifyListeners();
  return client;
}

/** Lazy-loads the vendor SDK, which is large and isn't needed before sign-in. */
export async function prepareFlags(): Promise<void> {
  loading ??= load();
  try {
    await loading;
  } catch (error) {
    loading = undefined;
    throw error;
  }
}

export const readFlag = (name: string): boolean => client?.boolVariation(name, false) ?? false;

/** Ignores a repeated context for ten seconds: on phones, the new request would cancel the running one. */
export async function identify(next: FlagContext): Promise<void> {
  if (next === context && Date.now() - identifiedAt < 10_000) return;
  context = next;
  identifiedAt = Date.now();
  await client?.identify(next);
}

export function onFlagsChange(listener: () => void): () => void {
  listeners.add(listener);
  prepareFlags().catch(() => undefined);
  return () => void listeners.delete(listener);
}
