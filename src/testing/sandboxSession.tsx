import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import type { HomeResponse } from '@core/store/member';
import { homeSuccess, loginSuccess, setUserResources } from '@core/store/userSlice';
import type { Sandbox } from '@sandbox/app';

import { getAPIResponseData } from '@core/api/httpClient';
import { startSession, type StorePart } from './pipelineFixture';
import { assembleFeatureLinks } from '@core/api/resourceLinks';
import { answerRequestsWith } from './network';

/**
 * Where the tests of an area start: a store with its caches and slices, and a member of the sandbox signed in, who
 * holds the links of the own plan. Call `end` after each test.
 */
export async function startSandboxSession(sandbox: Sandbox, member: string, ...parts: StorePart[]) {
  sandbox.control.reset();
  /** The paths that were asked for since. */
  const asked: string[] = [];
  answerRequestsWith((request) => {
    asked.push(new URL(request.url).pathname);
    return sandbox.fetch(request);
  });

  const { store } = startSession(...parts);
  store.dispatch(loginSuccess({ tokens: await sandbox.control.signIn(member), username: member }));
  const home = await getAPIResponseData<HomeResponse>({ url: '/api/home' });
  store.dispatch(setUserResources({ resources: assembleFeatureLinks(home._links) }));
  store.dispatch(homeSuccess({ response: { ...home, isPharmacyUser: false } }));
  asked.length = 0;

  /** In place of the own links: an address for each feature. */
  const linkTo = (links: Readonly<Record<string, string>>) => {
    const resources = Object.entries(links).map(([feature, link]) => ({ feature, link }));
    store.dispatch(setUserResources({ resources }));
  };
  const end = () => parts.forEach(({ util }) => util && store.dispatch(util.resetApiState()));
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  return { asked, end, linkTo, store, wrapper };
}
