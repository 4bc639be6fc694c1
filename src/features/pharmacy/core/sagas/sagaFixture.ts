import { waitFor } from '@testing-library/react-native';

import { httpClient } from '@core/api/httpClient';
import { startSandboxSession } from '@testing/sandboxSession';

import { getPharmacyRxHome } from '../slice';
import type { PharmacySliceState } from '../state';

const isBusy = (state: PharmacySliceState) =>
  /"(\w*[lL]oading|isSearchRunning|isMapBusy)":true/.test(JSON.stringify(state));

/** A sandbox session without screens, for the sagas. */
export async function startPharmacySession(member = 'elena') {
  const session = await startSandboxSession(member);
  const { store } = session;
  const state = () => store.getState().pharmacy;
  const sent = jest.spyOn(httpClient, 'request').mockClear();

  /** Waits until nothing loads and the condition holds. It times out if a saga ends without a result action. */
  const settled = (condition: () => unknown = () => true) =>
    waitFor(() => expect([isBusy(state()), Boolean(condition())]).toEqual([false, true]), {
      timeout: 20_000,
      interval: 10,
    });

  const run = async (...actions: { type: string }[]) => {
    actions.forEach((action) => store.dispatch(action));
    await settled();
  };

  return {
    ...session,
    state,
    settled,
    /** Waits until every request has been sent, and every response that isn't held has arrived. */
    idle: session.settled,
    run,
    loadHome: () => run(getPharmacyRxHome()),
    /** The requests sent so far whose URL contains the text. */
    requestsTo: (text: string) =>
      sent.mock.calls.map(([request]) => request).filter(({ url }) => url?.includes(text)),
  };
}

export type PharmacySession = Awaited<ReturnType<typeof startPharmacySession>>;
