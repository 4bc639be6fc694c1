import { baseResourcesApi } from '@core/api/baseResourcesApi';
import { answerRequestsWith } from '@testing/network';
import { resetMemberData } from '@core/session/memberData';
import { fetchBaseResourcesSuccess } from '@core/store/baseSlice';
import { PLAN_STATUS, type HomeResponse } from '@core/store/member';
import { fetchHomeData, updateSelectedPlan } from '@core/store/userSlice';
import { userApi } from '@features/session/public';
import { authorize } from '@platform/signIn';
import { createSandbox } from '@sandbox/app';

import { store } from './store';
import './texts';

jest.mock('@platform/signIn', () => ({ authorize: jest.fn() }));

const sandbox = createSandbox();
const origin = 'http://localhost:8787';

const user = () => store.getState().user;

/** Lets answers arrive and workflows go on until the state is as expected. */
const until = async (isSo: () => boolean) => {
  for (let wait = 0; wait < 400 && !isSo(); wait += 1) await new Promise((resolve) => setTimeout(resolve, 5));
  expect(isSo()).toBe(true);
};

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

/** Everything that a sign-out empties besides the slices. */
const signOut = async () => {
  await store.dispatch(
    userApi.endpoints.logout.initiate({
      revokeTokenUrl: `${origin}/oauth/revoke`,
      accessToken: user().tokens.accessToken,
      username: user().username,
      fromInactivity: false,
    }),
  );
  resetMemberData();
  store.dispatch(baseResourcesApi.util.resetApiState());
  store.dispatch(userApi.util.resetApiState());
};

beforeEach(() => {
  sandbox.control.reset();
  answerRequestsWith(sandbox.fetch);
});
afterEach(signOut);

it('signs a member in and loads what the dashboard needs, the prior authorizations once for each plan', async () => {
  await signIn('elena');
  expect(user()).toMatchObject({
    memberLastName: 'WHITAKER',
    dateOfBirth: '1980-01-19',
    pharmacyUser: false,
  });

  const asked = jest.spyOn(sandbox, 'fetch');
  answerRequestsWith(sandbox.fetch);
  store.dispatch(fetchHomeData());
  store.dispatch(fetchHomeData());
  await until(() => store.getState().priorAuthReferrals.priorAuthReferrals !== null);
  await until(() => store.getState().pharmacy.resources.length > 0);
  const paths = asked.mock.calls.map(([request]) => new URL(request.url).pathname);
  expect(paths.filter((path) => /auth/i.test(path))).toHaveLength(1);
  asked.mockRestore();
});

it.each([
  ['the home document can’t be had', { answer: 'error' }, true],
  ['the home document is empty', { answer: 'empty' }, true],
  ['the connection is lost', { answer: 'drop' }, true],
] as const)('leaves nothing behind when %s', async (_, behaviour, tellsMember) => {
  sandbox.control.behave({ path: '/api/home', ...behaviour });
  const { error } = await signIn('elena');
  expect(error).toBeDefined();
  expect(user()).toMatchObject({
    tokens: { accessToken: '', refreshToken: '' },
    resources: [],
    allPlans: [],
  });
  expect(user().error.errorMessage !== '').toBe(tellsMember);
});

it('leaves neither tokens nor permissions when the home document lacks its plans', async () => {
  answerRequestsWith(async (request) => {
    const response = await sandbox.fetch(request);
    if (new URL(request.url).pathname !== '/api/home') return response;
    const document = (await response.json()) as HomeResponse;
    return Response.json({ ...document, otherPlans: undefined });
  });
  await signIn('elena');
  expect(user()).toMatchObject({ tokens: { accessToken: '' }, resources: [], error: { errorMessage: '' } });
});

it('never takes the home document of the member before for one that fails', async () => {
  answerRequestsWith(async (request) => {
    const response = await sandbox.fetch(request);
    if (new URL(request.url).pathname !== '/api/home') return response;
    const document = (await response.json()) as HomeResponse;
    return Response.json({ ...document, _links: { self: document._links.self } });
  });
  await signIn('elena');
  expect(user()).toMatchObject({ memberLastName: 'WHITAKER', resources: [] });

  answerRequestsWith(sandbox.fetch);
  sandbox.control.behave({ path: '/api/home', answer: 'error' });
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

  it.each([undefined, 'empty', 'rubbish', 'drop'] as const)(
    'that fails (%s) leaves the member in the plan of before',
    async (answer) => {
      await signIn('elena');
      const { selectedPlan, allPlans, resources, tokens } = user();
      const broken = planNamed('Broken Bridge');
      if (answer) sandbox.control.behave({ path: new URL(broken._links.home.href, origin).pathname, answer });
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
    const [slow, past] = [planNamed('Slow Harbor'), user().allPlans[1]];
    sandbox.control.behave({ path: new URL(slow._links.home.href, origin).pathname, delay: 60 });
    store.dispatch(updateSelectedPlan(slow));
    store.dispatch(updateSelectedPlan(past));
    await until(() => user().api.planSwitchSuccess);
    await new Promise((resolve) => setTimeout(resolve, 120));
    expect(user().selectedPlan).toEqual(past);
  });
});

it('has ended the session when the sign-out says so, also when another plan has loaded meanwhile', async () => {
  await signIn('elena');
  sandbox.control.behave({ path: '/oauth/revoke', delay: 150 });
  const leaving = signOut();
  store.dispatch(updateSelectedPlan(user().allPlans[1]));
  await until(() => user().api.planSwitchSuccess);
  await leaving;
  expect(user().tokens.accessToken).toBe('');
});

it('shows the next member nothing of the first, also when the first one’s answers come late', async () => {
  await signIn('elena');
  const plan = user().allPlans[0];
  sandbox.control.behave({ path: '/api/plans/*', delay: 80 });
  store.dispatch(fetchHomeData());
  store.dispatch(updateSelectedPlan(plan));
  await signOut();
  await signIn('jordan');
  await new Promise((resolve) => setTimeout(resolve, 200));

  const everything = JSON.stringify(store.getState());
  expect(everything).toContain('JORDAN');
  expect(everything).not.toMatch(/elena|whitaker|8210450/i);
});

/** The store tells its readers of the last changes a frame later. */
afterAll(() => new Promise((resolve) => setTimeout(resolve, 50)));
