import type { FlagContext, VendorClient } from './types';

export type { FlagContext } from './types';

const listeners = new Set<() => void>();
const tellListeners = () => listeners.forEach((listener) => listener());

let context: FlagContext | undefined;
let loading: Promise<VendorClient> | undefined;
let client: VendorClient | undefined;

async function load(): Promise<VendorClient> {
  const { startVendorClient } = await import('./vendorClient');
  const startedFor = context ?? { kind: 'device', key: 'device' };
  client = await startVendorClient(startedFor);
  client.onChange(tellListeners);
  if (context && context !== startedFor) await client.identify(context);
  tellListeners();
  return client;
}

/** The vendor's client is large and nothing before signing in reads a flag: it loads when this is called. */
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

export async function identify(next: FlagContext): Promise<void> {
  context = next;
  await client?.identify(next);
}

export function onFlagsChange(listener: () => void): () => void {
  listeners.add(listener);
  prepareFlags().catch(() => undefined);
  return () => void listeners.delete(listener);
}
