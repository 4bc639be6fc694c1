import { httpClient, setupHttpClient } from './httpClient';

/** For tests: everything the client sends goes to this function, such as a server's `fetch`. */
export const answerRequestsWith = (answer: (request: Request) => Response | Promise<Response>): void => {
  setupHttpClient(httpClient);
  httpClient.defaults.adapter = 'fetch';
  httpClient.defaults.env = {
    ...httpClient.defaults.env,
    fetch: async (input: RequestInfo | URL, init?: RequestInit) => answer(new Request(input, init)),
  };
};
