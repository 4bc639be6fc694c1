import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import {
  SUB_LINE_OF_BUSINESS,
  type AuthTokens,
  type HomeResponse,
  type PlanRecord,
  type PlanSnapshot,
  type TokenRefreshResponse,
} from './member';
import type { ResourceLink } from './resources';

export interface UserSliceState {
  isLoading: boolean;
  isZorvathUser: boolean;
  hasDental: boolean;
  /** Has pharmacy benefits but no find-care permission. */
  pharmacyUser: boolean;
  resources: ResourceLink[];
  memberName: string;
  dateOfBirth: string;
  email: string;
  allPlans: PlanRecord[];
  selectedPlan: PlanRecord | null;
  planBeforeSwitch: PlanSnapshot | null;
  planState: string;
  tokens: AuthTokens;
  memberLastName: string;
  mid: string;
  memberId: string;
  accountNumber: string;
  gender: string;
  accountName: string;
  csPhone: string;
  lineOfBusiness: string;
  subLineOfBusiness: string;
  marketingSalesOptOutEnabled: boolean;
  api: {
    homeLoading: boolean;
    planSwitchLoading: boolean;
    planSwitchSuccess: boolean;
    planSwitchError: boolean;
  };
  error: { errorMessage: string; screen: string };
  username: string;
  /** The home data of the selected plan has been requested once. */
  screens: { homeFinished: boolean };
  /** The last sign-out was caused by inactivity. */
  loggedOut: boolean;
  tokenRefreshFailed: boolean;
  shouldEnrollPaperless: boolean;
}

const emptyTokens: AuthTokens = {
  accessToken: '',
  accessTokenExpirationDate: '',
  authorizeAdditionalParameters: {},
  tokenAdditionalParameters: {},
  idToken: '',
  refreshToken: '',
  scopes: [],
  tokenType: '',
};

export const initialState: UserSliceState = {
  isLoading: false,
  isZorvathUser: false,
  hasDental: true,
  pharmacyUser: false,
  resources: [],
  memberName: '',
  dateOfBirth: '',
  email: '',
  allPlans: [],
  selectedPlan: null,
  planBeforeSwitch: null,
  planState: 'QV',
  tokens: emptyTokens,
  memberLastName: '',
  mid: '',
  memberId: '',
  accountNumber: '',
  gender: '',
  accountName: '',
  csPhone: '',
  lineOfBusiness: '',
  subLineOfBusiness: SUB_LINE_OF_BUSINESS.retail,
  marketingSalesOptOutEnabled: false,
  api: { homeLoading: false, planSwitchLoading: false, planSwitchSuccess: false, planSwitchError: false },
  error: { errorMessage: '', screen: '' },
  username: '',
  screens: { homeFinished: false },
  loggedOut: false,
  tokenRefreshFailed: false,
  shouldEnrollPaperless: true,
};

const endSignIn = (state: UserSliceState) => {
  state.isLoading = false;
  state.tokens = emptyTokens;
  state.api.homeLoading = false;
};

const beginSession = (state: UserSliceState) => {
  state.loggedOut = false;
  state.shouldEnrollPaperless = true;
};

/** Copied from the home document; missing fields must not keep the previous plan's values. */
export const profileFields = [
  'memberName',
  'memberLastName',
  'dateOfBirth',
  'accountName',
  'accountNumber',
  'mid',
  'memberId',
  'lineOfBusiness',
  'subLineOfBusiness',
  'csPhone',
  'marketingSalesOptOutEnabled',
] as const;

const profileOf = (response: HomeResponse) =>
  Object.fromEntries(profileFields.map((field) => [field, response[field] ?? initialState[field]]));

const currentPlanOf = ({ otherPlans, _links }: HomeResponse): PlanRecord | null =>
  otherPlans.find((plan) => plan._links?.home?.href === _links.self.href) ?? otherPlans[0] ?? null;

export const userSlice = createSlice({
  name: 'userSlice',
  initialState,
  reducers: {
    launchNembra: beginSession,
    login: (state) => {
      state.isLoading = true;
      beginSession(state);
    },
    loginSuccess: (state, { payload }: PayloadAction<{ tokens: AuthTokens; username: string }>) => {
      state.isLoading = false;
      state.tokens = payload.tokens;
      state.username = payload.username;
    },
    /** Always stores a new object, so subscribers see a repeated message as a new error. */
    loginError: (state, { payload }: PayloadAction<{ errorMessage: string; screen: string }>) => {
      endSignIn(state);
      state.error = { errorMessage: payload.errorMessage, screen: payload.screen };
    },
    loginCancelled: endSignIn,
    toggleDentalAvailable: (state, { payload }: PayloadAction<{ dentalAvailable: boolean }>) => {
      state.hasDental = payload.dentalAvailable;
    },
    callHome: (state) => {
      state.api.homeLoading = true;
    },
    setUserResources: (state, { payload }: PayloadAction<{ resources: ResourceLink[] }>) => {
      state.resources = payload.resources;
    },
    fetchHomeData: () => undefined,
    fetchHomeDataComplete: (state) => {
      state.screens.homeFinished = true;
    },
    /** `applyHome` dispatches this, and only with a document that has a plan state and a list of plans. */
    homeSuccess: (
      state,
      { payload: { response } }: PayloadAction<{ response: HomeResponse & { isPharmacyUser: boolean } }>,
    ) => {
      const selectedPlan = currentPlanOf(response);
      const isZorvathUser = response.planState.includes('QZ');
      Object.assign(state, profileOf(response), {
        isZorvathUser,
        planState: response.planState,
        pharmacyUser: response.isPharmacyUser,
        allPlans: response.otherPlans,
        selectedPlan,
      });
      state.api.homeLoading = false;
    },
    homeError: (state) => {
      state.tokens = emptyTokens;
      state.api.homeLoading = false;
    },
    resetPlanSelection: ({ api }) => {
      api.planSwitchSuccess = false;
      api.planSwitchLoading = false;
      api.planSwitchError = false;
    },
    updateSelectedPlan: (state, _: PayloadAction<PlanRecord>) => {
      // A second selection while the first is loading must not snapshot the already cleared lists.
      state.planBeforeSwitch ??= {
        allPlans: state.allPlans,
        selectedPlan: state.selectedPlan,
        resources: state.resources,
      };
      state.api = {
        homeLoading: true,
        planSwitchLoading: true,
        planSwitchSuccess: false,
        planSwitchError: false,
      };
    },
    updateSelectedPlanSuccess: (state) => {
      state.api = {
        homeLoading: false,
        planSwitchLoading: false,
        planSwitchSuccess: true,
        planSwitchError: false,
      };
      state.screens.homeFinished = false;
      state.planBeforeSwitch = null;
    },
    /** Restores the previous plan, whose data is then reloaded. */
    updateSelectedPlanError: (state) => {
      state.api = {
        homeLoading: false,
        planSwitchLoading: false,
        planSwitchSuccess: false,
        planSwitchError: true,
      };
      state.screens.homeFinished = false;
      Object.assign(state, state.planBeforeSwitch);
      state.planBeforeSwitch = null;
    },
    resetSliceForPlanSelection: (state) => {
      state.selectedPlan = null;
      state.allPlans = [];
    },
    fennory: () => undefined,
    /** Handled by the root reducer, which resets the slice. */
    logout: () => undefined,
    logOutSuccess: () => initialState,
    markUserLoggedOutFromInactivity: (state) => {
      state.loggedOut = true;
    },
    setRefreshTokens: (
      state,
      { payload: { response } }: PayloadAction<{ response: TokenRefreshResponse }>,
    ) => {
      const { tokens } = state;
      tokens.accessToken = response.access_token;
      tokens.idToken = response.id_token || tokens.idToken;
      tokens.refreshToken = response.refresh_token || tokens.refreshToken;
      tokens.tokenType = response.token_type || tokens.tokenType;
      tokens.scopes = response.scope === undefined ? tokens.scopes : [response.scope];
      tokens.accessTokenExpirationDate = String(response.expires_in ?? '');
      state.tokenRefreshFailed = false;
    },
    setRefreshTokenFailed: (state, { payload }: PayloadAction<{ tokenRefreshFailed: boolean }>) => {
      state.tokenRefreshFailed = payload.tokenRefreshFailed;
    },
    setShouldEnrollPaperless: (state, { payload }: PayloadAction<{ shouldEnrollPaperless: boolean }>) => {
      state.shouldEnrollPaperless = payload.shouldEnrollPaperless;
    },
  },
});

export const {
  launchNembra,
  login,
  loginSuccess,
  loginError,
  loginCancelled,
  toggleDentalAvailable,
  callHome,
  setUserResources,
  fetchHomeData,
  fetchHomeDataComplete,
  homeSuccess,
  homeError,
  resetPlanSelection,
  updateSelectedPlan,
  updateSelectedPlanSuccess,
  updateSelectedPlanError,
  resetSliceForPlanSelection,
  fennory,
  logout,
  logOutSuccess,
  markUserLoggedOutFromInactivity,
  setRefreshTokens,
  setRefreshTokenFailed,
  setShouldEnrollPaperless,
} = userSlice.actions;
