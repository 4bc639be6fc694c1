import { httpClient, setupHttpClient } from '@core/api/httpClient';

type Handler = (request: Request) => Response | Promise<Response>;

/** Rejects as soon as the request is aborted, as `fetch` does. */
const untilAborted = ({ signal }: Request) =>
  new Promise<never>((_, reject) => {
    signal.addEventListener('abort', () => reject(signal.reason));
  });

const holds = new Map<string, Promise<void>>();

/**
 * Holds back the responses, and the failures, of an endpoint until the result is called. The endpoint is named by its
 * last path segment. Requests that were sent before aren't held, and a later call replaces the hold for the next ones.
 */
export function holdResponses(endpoint: string, method = 'GET') {
  const { promise, resolve } = Promise.withResolvers<void>();
  holds.set(`${method} ${endpoint}`, promise);
  return resolve;
}

/** From now on, the server handles the requests to an endpoint, but its responses get lost. */
export function loseResponses(endpoint: string, method = 'POST') {
  const lost = Promise.reject(new TypeError('Network request failed'));
  lost.catch(() => undefined);
  holds.set(`${method} ${endpoint}`, lost);
}

const endpointOf = ({ method, url }: Request) => `${method} ${new URL(url).pathname.split('/').at(-1)}`;

/** Routes every request of the app to this handler, such as the sandbox's `fetch`. */
export const handleRequestsWith = (handle: Handler): void => {
  holds.clear();
  const respond = async (request: Request) => {
    const hold = holds.get(endpointOf(request));
    try {
      return await handle(request);
    } finally {
      await hold;
    }
  };
  globalThis.fetch = async (input, init) => {
    const request = new Request(input, init);
    return Promise.race([respond(request), untilAborted(request)]);
  };
  httpClient.defaults.adapter = 'fetch';
  setupHttpClient(httpClient);
};
