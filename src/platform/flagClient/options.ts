import { buildConfiguration } from '@platform/configuration';

const nothing = () => undefined;

const kept = new Map<string, string>();

const address =
  buildConfiguration.API_ENVIRONMENT === 'LOCAL' ? `${buildConfiguration.API_BASE_URL}/flags` : undefined;

/**
 * The client only reads flags: it reports nothing of the member to its service, writes nothing to the device,
 * and keeps quiet while the service is away.
 */
export const clientOptions = {
  sendEvents: false,
  diagnosticOptOut: true,
  logger: { debug: nothing, info: nothing, warn: nothing, error: nothing },
  storage: {
    get: async (key: string) => kept.get(key) ?? null,
    set: async (key: string, value: string) => void kept.set(key, value),
    clear: async (key: string) => void kept.delete(key),
  },
  ...(address && { baseUri: address, streamUri: address, eventsUri: address }),
};
