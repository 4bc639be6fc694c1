import { httpClient, setupHttpClient } from '@core/api/httpClient';

type Answer = (request: Request) => Response | Promise<Response>;

/** Real servers go on answering a request that was given up; whoever asked hears of the end at once. */
const untilAborted = ({ signal }: Request) =>
  new Promise<never>((_, reject) => {
    signal.addEventListener('abort', () => reject(signal.reason));
  });

/** For tests: whatever the application sends goes to this function, such as the sandbox's `fetch`. */
export const answerRequestsWith = (answer: Answer): void => {
  globalThis.fetch = async (input, init) => {
    const request = new Request(input, init);
    return Promise.race([answer(request), untilAborted(request)]);
  };
  httpClient.defaults.adapter = 'fetch';
  setupHttpClient(httpClient);
};
