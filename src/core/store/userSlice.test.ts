import type { HomeResponse, PlanRecord } from './member';
import {
  homeSuccess,
  initialState,
  logOutSuccess,
  resetSliceForPlanSelection,
  setRefreshTokens,
  setUserResources,
  updateSelectedPlan,
  updateSelectedPlanError,
  userSlice,
} from './userSlice';

const plan = (href: string) => ({ planType: href, _links: { home: { href } } }) as PlanRecord;

const home = (changes: Partial<HomeResponse> = {}) => ({
  response: {
    memberName: 'Ana',
    planState: 'QZ1',
    otherPlans: [plan('/home/1'), plan('/home/2')],
    _links: { self: { href: '/home/2' } },
    isPharmacyUser: false,
    ...changes,
  } as HomeResponse & { isPharmacyUser: boolean },
});

const after = (...actions: Parameters<typeof userSlice.reducer>[1][]) =>
  actions.reduce(userSlice.reducer, initialState);

describe('the home document', () => {
  it.each([
    ['the plan whose link is the document’s own', {}, '/home/2'],
    ['the first plan when none matches', { _links: { self: { href: '/other' } } }, '/home/1'],
    ['no plan when there is none', { otherPlans: [] }, undefined],
  ])('selects %s', (_, changes, expected) => {
    expect(after(homeSuccess(home(changes))).selectedPlan?._links.home.href).toBe(expected);
  });

  it('may omit the member details', () => {
    const before = after(homeSuccess(home({ memberLastName: 'Ruiz', subLineOfBusiness: 'Medicare' })));
    const lacking = home({ memberLastName: undefined, subLineOfBusiness: null as never });
    const { memberLastName, subLineOfBusiness } = userSlice.reducer(before, homeSuccess(lacking));
    expect([memberLastName, subLineOfBusiness]).toEqual(['', 'Retail']);
  });

  it('is rejected entirely when its plans or plan state are missing', () => {
    expect(() => after(homeSuccess(home({ otherPlans: undefined })))).toThrow();
    expect(() => after(homeSuccess(home({ planState: undefined })))).toThrow();
  });
});

it('restores the previous plan after a failed switch, even after two selections', () => {
  const resources = [{ feature: 'claims', link: '/claims' }];
  const before = after(homeSuccess(home()), setUserResources({ resources }));
  const failed = [
    updateSelectedPlan(plan('/home/1')),
    resetSliceForPlanSelection(),
    updateSelectedPlan(plan('/home/3')),
    resetSliceForPlanSelection(),
    setUserResources({ resources: [] }),
    updateSelectedPlanError(),
  ].reduce(userSlice.reducer, before);

  expect(failed).toMatchObject({
    allPlans: before.allPlans,
    selectedPlan: before.selectedPlan,
    resources,
    screens: { homeFinished: false },
    api: { planSwitchError: true, homeLoading: false },
  });
});

it('keeps tokens that the refresh response omits', () => {
  const signedIn = {
    ...initialState,
    tokens: { ...initialState.tokens, idToken: 'id-1', refreshToken: 'refresh-1', scopes: ['openid'] },
  };
  const response = { access_token: 'access-2', token_type: 'Bearer', expires_in: 300 };
  const { tokens } = userSlice.reducer(signedIn, setRefreshTokens({ response }));

  expect(tokens).toMatchObject({
    accessToken: 'access-2',
    idToken: 'id-1',
    refreshToken: 'refresh-1',
    scopes: ['openid'],
    accessTokenExpirationDate: '300',
  });
  expect(userSlice.reducer(signedIn, logOutSuccess())).toEqual(initialState);
});
