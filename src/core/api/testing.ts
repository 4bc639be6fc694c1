import { httpClient, setupHttpClient } from './httpClient';

type Answer = (request: Request) => Response | Promise<Response>;

/** Real servers go on answering a request that was given up; whoever asked hears of the end at once. */
const untilAborted = ({ signal }: Request) =>
  new Promise<never>((_, reject) => {
    signal.addEventListener('abort', () => reject(signal.reason));
  });

/** For tests: everything the client sends goes to this function, such as a server's `fetch`. */
export const answerRequestsWith = (answer: Answer): void => {
  setupHttpClient(httpClient);
  httpClient.defaults.adapter = 'fetch';
  httpClient.defaults.env = {
    ...httpClient.defaults.env,
    fetch: async (input: RequestInfo | URL, init?: RequestInit) => {
      const request = new Request(input, init);
      return Promise.race([answer(request), untilAborted(request)]);
    },
  };
};
