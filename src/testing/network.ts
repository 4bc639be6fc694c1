import { httpClient, setupHttpClient } from '@core/api/httpClient';

type Handler = (request: Request) => Response | Promise<Response>;

/** Rejects as soon as the request is aborted, as `fetch` does. */
const untilAborted = ({ signal }: Request) =>
  new Promise<never>((_, reject) => {
    signal.addEventListener('abort', () => reject(signal.reason));
  });

/** Routes every request of the app to this handler, such as the sandbox's `fetch`. */
export const handleRequestsWith = (handle: Handler): void => {
  globalThis.fetch = async (input, init) => {
    const request = new Request(input, init);
    return Promise.race([handle(request), untilAborted(request)]);
  };
  httpClient.defaults.adapter = 'fetch';
  setupHttpClient(httpClient);
};
