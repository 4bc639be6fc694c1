import { configuration } from '@platform/configuration';

const noop = () => undefined;

const cache = new Map<string, string>();

const url = configuration.API_ENVIRONMENT === 'LOCAL' ? `${configuration.API_BASE_URL}/flags` : undefined;

/**
 * The client only reads flags: it sends no member events, persists nothing on the device, and doesn't log
 * when the service is unreachable.
 */
export const clientOptions = {
  sendEvents: false,
  diagnosticOptOut: true,
  logger: { debug: noop, info: noop, warn: noop, error: noop },
  storage: {
    get: async (key: string) => cache.get(key) ?? null,
    set: async (key: string, value: string) => void cache.set(key, value),
    clear: async (key: string) => void cache.delete(key),
  },
  ...(url && { baseUri: url, streamUri: url, eventsUri: url }),
};
