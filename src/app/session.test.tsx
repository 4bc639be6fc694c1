import CookieManager from '@preeternal/react-native-cookie-manager';
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { baseResourcesApi } from '@core/api/baseResourcesApi';
import { fetchBaseResourcesSuccess } from '@core/store/baseSlice';
import { PLAN_STATUS, type HomeResponse } from '@core/store/member';
import { fetchHomeData, updateSelectedPlan } from '@core/store/userSlice';
import { claimsApi, setActiveFilters } from '@features/claims/store';
import { useLogout } from '@features/session/public';
import { userApi } from '@features/session/store';
import { authorize } from '@platform/signIn';
import { releaseFiles } from '@platform/storedFiles';
import { createSandbox } from '@sandbox/app';
import { handleRequestsWith, holdResponses } from '@testing/network';

import { runMemberSagas } from './memberSagas';
import { store } from './store';

jest.mock('@platform/signIn', () => ({ authorize: jest.fn() }));

runMemberSagas(store);

const sandbox = createSandbox();
const origin = 'http://localhost:8787';

const user = () => store.getState().user;

/** Waits until the state is as expected. */
const until = async (isSo: () => boolean) => {
  for (let wait = 0; wait < 400 && !isSo(); wait += 1) await new Promise((resolve) => setTimeout(resolve, 5));
  expect(isSo()).toBe(true);
};

/** Holds back the responses for all paths that start like this. Call the result to deliver them. */
const holdPath = (start: string) => {
  const { promise, resolve } = Promise.withResolvers<void>();
  handleRequestsWith(async (request) => {
    const response = await sandbox.fetch(request);
    if (new URL(request.url).pathname.startsWith(start)) await promise;
    return response;
  });
  return async () => {
    resolve();
    // Counts turns of the event loop rather than time, so that a busy machine makes no difference.
    for (let turn = 0; turn < 20; turn += 1) await new Promise((next) => setTimeout(next));
  };
};

/** Replaces fields of every home document. */
const changeHome = (change: (document: HomeResponse) => object) =>
  handleRequestsWith(async (request) => {
    const response = await sandbox.fetch(request);
    if (!/\/home$/.test(new URL(request.url).pathname)) return response;
    const document = (await response.json()) as HomeResponse;
    return Response.json({ ...document, ...change(document) });
  });

const expectFailedSignIn = () =>
  expect(user()).toMatchObject({
    tokens: { accessToken: '', refreshToken: '' },
    resources: [],
    allPlans: [],
    error: { errorMessage: 'Something went wrong. Try again or come back later.', screen: 'login' },
  });

const signIn = async (member: string) => {
  jest.mocked(authorize).mockImplementation(() => sandbox.control.signIn(member));
  const { data: resources } = await store.dispatch(
    baseResourcesApi.endpoints.getBaseResources.initiate({ isSandbox: true }, { forceRefetch: true }),
  );
  store.dispatch(fetchBaseResourcesSuccess({ resources: resources ?? [] }));
  const linkOf = (name: string) => resources?.find(({ feature }) => feature === name)?.link ?? '';
  return store.dispatch(
    userApi.endpoints.login.initiate({
      authUrl: linkOf('nembra-authorization'),
      tokenUrl: linkOf('nembra-access-token'),
      homeUrl: linkOf('home'),
      isUsingSandbox: true,
    }),
  );
};

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

/** The sign-out of the account menu. The hook is unmounted first, so that the tests need no `act`. */
const getSignOut = async () => {
  const { result, unmount } = await renderHook(useLogout, { wrapper });
  await unmount();
  return result.current.logUserOut;
};
const signOut = async () => (await getSignOut())();

beforeEach(() => {
  sandbox.control.reset();
  handleRequestsWith(sandbox.fetch);
});
afterEach(signOut);

it('signs a member in and loads what the dashboard needs, the prior authorizations once for each plan', async () => {
  await signIn('elena');
  expect(user()).toMatchObject({
    memberLastName: 'WHITAKER',
    dateOfBirth: '1980-01-19',
    pharmacyUser: false,
  });

  const fetchSpy = jest.spyOn(sandbox, 'fetch');
  handleRequestsWith(sandbox.fetch);
  store.dispatch(fetchHomeData());
  store.dispatch(fetchHomeData());
  await until(() => store.getState().priorAuthReferrals.priorAuthReferrals !== null);
  await until(() => store.getState().pharmacy.resources.length > 0);
  const paths = fetchSpy.mock.calls.map(([request]) => new URL(request.url).pathname);
  expect(paths.filter((path) => path.endsWith('/preAuthReferrals'))).toHaveLength(1);
  fetchSpy.mockRestore();
});

it.each(['error', 'empty', 'drop', 'html', 'noFields', 'nulls', 'wrongTypes'] as const)(
  'leaves nothing behind, and tells the member, when the home document request ends in "%s"',
  async (response) => {
    sandbox.control.behave({ path: '/api/home', response });
    const { error } = await signIn('elena');
    expect(error).toBeDefined();
    expectFailedSignIn();
  },
);

it.each<[string, (document: HomeResponse) => object]>([
  ['plans', () => ({ otherPlans: undefined })],
  ['a plan state', () => ({ planState: null })],
  ['links', () => ({ _links: undefined })],
  ['a link to itself', ({ _links }) => ({ _links: { ..._links, self: undefined } })],
  ['feature links', ({ _links }) => ({ _links: { self: _links.self } })],
])('rejects a home document without %s, at sign-in as in a plan switch', async (_, change) => {
  changeHome(change);
  await signIn('elena');
  expectFailedSignIn();

  handleRequestsWith(sandbox.fetch);
  await signIn('elena');
  const before = user();
  changeHome(change);
  store.dispatch(updateSelectedPlan(before.allPlans[1]));
  await until(() => user().api.planSwitchError);
  const { memberName, selectedPlan, resources, tokens } = before;
  expect(user()).toMatchObject({ memberName, selectedPlan, resources, tokens });
});

it('reads a home document with odd values', async () => {
  changeHome(({ otherPlans, _links }) => ({
    memberName: 7,
    csPhone: null,
    otherPlans: [null, { ...otherPlans[0], planType: 500 }],
    _links: { ..._links, claims: {}, coverage: 'n/a' },
  }));
  await signIn('elena');
  expect(user()).toMatchObject({ memberName: '7', csPhone: '', allPlans: [{ planType: '500' }] });
  expect(user().resources.filter(({ link }) => typeof link !== 'string')).toEqual([]);
});

it('never falls back to the previous member’s home document', async () => {
  await signIn('elena');
  sandbox.control.behave({ path: '/api/home', response: 'error' });
  await signIn('jordan');
  expect(user()).toMatchObject({ tokens: { accessToken: '' }, error: { screen: 'login' } });
});

describe('a plan switch', () => {
  const planNamed = (accountName: string) => {
    const plan = user().allPlans.find((candidate) => candidate.accountName === accountName);
    if (!plan) throw new Error(`No plan of ${accountName}`);
    return plan;
  };

  it('shows the chosen plan and keeps the session', async () => {
    await signIn('elena');
    const past = user().allPlans.find(({ policyStatus }) => policyStatus === PLAN_STATUS.PAST);
    const { accessToken } = user().tokens;
    if (past) store.dispatch(updateSelectedPlan(past));
    await until(() => user().api.planSwitchSuccess);
    expect(user()).toMatchObject({
      selectedPlan: past,
      tokens: { accessToken },
      screens: { homeFinished: false },
    });
  });

  it('clears the caches and slices of the previous plan', async () => {
    await signIn('elena');
    await store.dispatch(claimsApi.endpoints.getClaims.initiate('/api/plans/8210450011/claims'));
    store.dispatch(setActiveFilters({ activeFilters: { provider: ['BRIGHT HARBOR DENTAL'] } }));
    const claimsState = () => JSON.stringify([store.getState().claims, store.getState().claimsApi]);
    expect(claimsState()).toContain('LAKESIDE');

    store.dispatch(updateSelectedPlan(user().allPlans[1]));
    await until(() => user().api.planSwitchSuccess);
    expect(claimsState()).not.toMatch(/LAKESIDE|BRIGHT HARBOR/);
  });

  it.each([undefined, 'empty', 'malformed', 'drop', 'html', 'noFields'] as const)(
    'that fails (%s) leaves the member in the previous plan',
    async (response) => {
      await signIn('elena');
      const { selectedPlan, allPlans, resources, tokens } = user();
      const broken = planNamed('Broken Bridge');
      if (response)
        sandbox.control.behave({ path: new URL(broken._links.home.href, origin).pathname, response });
      store.dispatch(updateSelectedPlan(broken));
      await until(() => user().api.planSwitchError);
      expect(user()).toMatchObject({
        selectedPlan,
        allPlans,
        resources,
        tokens,
        error: { errorMessage: '' },
      });
    },
  );

  it('that is overtaken by another choice never shows', async () => {
    await signIn('elena');
    const [first, past] = user().allPlans;
    const deliver = holdPath(new URL(first._links.home.href, origin).pathname);
    store.dispatch(updateSelectedPlan(first));
    store.dispatch(updateSelectedPlan(past));
    await until(() => user().api.planSwitchSuccess);
    await deliver();
    expect(user().selectedPlan).toEqual(past);
  });
});

it.each(['error', 'drop', 'html'] as const)(
  'signs out although revoking the token fails with "%s"',
  async (response) => {
    jest.mocked(CookieManager.clearAllStores).mockClear();
    await signIn('elena');
    // The last member may have closed the app without signing out.
    expect(CookieManager.clearAllStores).toHaveBeenCalledTimes(1);
    sandbox.control.behave({ path: '/oauth/revoke', response });
    await signOut();
    expect(CookieManager.clearAllStores).toHaveBeenCalledTimes(2);
    expect(sandbox.control.faultsServed()).toBe(1);
    expect(JSON.stringify(store.getState())).not.toMatch(/elena|whitaker/i);
    expect(user().tokens.accessToken).toBe('');
    // Otherwise the sign-in screen would say that the session has ended.
    expect(user().loggedOut).toBe(false);
  },
);

it('deletes the stored files at a plan switch and at sign-out', async () => {
  await signIn('elena');
  jest.mocked(releaseFiles).mockClear();
  store.dispatch(updateSelectedPlan(user().allPlans[1]));
  await until(() => user().api.planSwitchSuccess);
  expect(jest.mocked(releaseFiles).mock.calls).toEqual([[]]);
  await signOut();
  expect(releaseFiles).toHaveBeenCalledTimes(2);
});

it('completes a sign-out even if another plan loads meanwhile', async () => {
  await signIn('elena');
  const release = holdResponses('revoke', 'POST');
  const leaving = (await getSignOut())();
  store.dispatch(updateSelectedPlan(user().allPlans[1]));
  await until(() => user().api.planSwitchSuccess);
  release();
  await leaving;
  expect(user().tokens.accessToken).toBe('');
});

it('shows the next member nothing of the first, also when the first one’s responses arrive late', async () => {
  await signIn('elena');
  const plan = user().allPlans[0];
  const deliver = holdPath('/api/plans/8210450');
  store.dispatch(fetchHomeData());
  store.dispatch(updateSelectedPlan(plan));
  await signOut();
  await signIn('jordan');
  await deliver();

  const everything = JSON.stringify(store.getState());
  expect(everything).toContain('JORDAN');
  expect(everything).not.toMatch(/elena|whitaker|8210450/i);
});

/** The store notifies its subscribers a frame after the last change. */
afterAll(() => new Promise((resolve) => setTimeout(resolve, 50)));
