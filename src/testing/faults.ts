import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { BehaviorResponse } from '@sandbox/behaviors';

import { layoutFaults } from './layoutFaults';
import { startSandboxSession, type SandboxSession } from './sandboxSession';

/** The request failed: the screen must say so, and recover on the first retry. */
const failures: BehaviorResponse[] = ['error', 'drop', 'empty', 'html'];
/** The request succeeded with nonsense: the screen may show an error or what is left, but must not break. */
const oddBodies: BehaviorResponse[] = ['noFields', 'nulls', 'wrongTypes', 'wrongShapes'];

interface Endpoint {
  member: string;
  /** The sandbox path, with `*` as a wildcard. */
  path: string;
  /** Renders the screen and does whatever makes it send the request. */
  open: (session: SandboxSession) => Promise<unknown>;
  /** Resolves once the endpoint's data is on screen. */
  loaded: () => Promise<unknown>;
  /** Defaults to pressing the first "Try Again". Null if the screen does without the data and offers no retry. */
  retry?: (() => Promise<unknown>) | null;
  /** Failures that are a valid response for this endpoint, such as an empty body that means "none". */
  accepts?: BehaviorResponse[];
  /** The response is a file, so it has no fields to distort. */
  isDownload?: boolean;
}

const pressTryAgain = async () =>
  fireEvent.press((await screen.findAllByRole('button', { name: /try again/i }))[0]);

const isBusy = () =>
  screen.root?.queryAll(
    ({ type, props }) => type === 'ActivityIndicator' || props['aria-busy'] || props.accessibilityState?.busy,
  ).length;

async function openWithFault({ member, path, open }: Endpoint, response: BehaviorResponse) {
  const session = await startSandboxSession(member);
  session.control.behave({ path, response });
  await open(session);
  await waitFor(() => expect(session.control.faultsServed()).toBeGreaterThan(0));
  await session.settled();
  await waitFor(() => expect(isBusy()).toBe(0));
  expect(screen.queryAllByText(/\S/).length).toBeGreaterThan(0);
  expect(screen.queryAllByText(/\b(undefined|null|NaN|Invalid Date)\b|\[object/)).toEqual([]);
  expect(screen.queryByTestId('screen-crashed')).toBeNull();
  return session;
}

/** Tests a screen against every way in which one of its GET requests can go wrong. */
export function describeFaults(name: string, endpoint: Endpoint): void {
  const { loaded, retry = pressTryAgain, accepts = [], isDownload } = endpoint;
  const recoverable = retry ? failures.filter((response) => !accepts.includes(response)) : [];
  const survivable = [...failures, ...(isDownload ? [] : oddBodies)].filter(
    (response) => !recoverable.includes(response),
  );

  describe(`${name} with a faulty server`, () => {
    for (const response of recoverable) {
      it(`recovers from "${response}" on the first retry`, async () => {
        const { control } = await openWithFault(endpoint, response);
        control.behaveNormally();
        await retry?.();
        await loaded();
        expect(layoutFaults()).toEqual([]);
      });
    }
    for (const response of survivable) {
      it(`survives "${response}"`, async () => void (await openWithFault(endpoint, response)));
    }
  });
}
