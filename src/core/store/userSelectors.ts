import { shallowEqual } from 'react-redux';

import { decodeJwtToken } from '@core/utils/text';

import type { CoreState } from './coreState';
import { createSelector } from './createSelector';
import { PLAN_STATUS, SUB_LINE_OF_BUSINESS } from './member';
import { RESOURCE_NAME } from './resourceNames';

type UserState = Pick<CoreState, 'user'>;

export const userStateSelector = ({ user }: UserState) => user;

/** For selectors that derive a new object from the whole slice: keeps the last one while its values are the same. */
export const comparedByValue = { memoizeOptions: { resultEqualityCheck: shallowEqual } };

export const currentUserSelector = createSelector(
  userStateSelector,
  ({ memberName, memberLastName, dateOfBirth }) => ({
    memberName: `${memberName} ${memberLastName}`,
    dateOfBirth,
  }),
  comparedByValue,
);

export const allPlansSelector = ({ user }: UserState) => user.allPlans;
export const selectedPlanSelector = ({ user }: UserState) => user.selectedPlan;

const plansWithStatus = (status: string) =>
  createSelector(allPlansSelector, (plans) => plans.filter(({ policyStatus }) => policyStatus === status));

export const currentPlansSelector = plansWithStatus(PLAN_STATUS.CURRENT);
export const pastPlansSelector = plansWithStatus(PLAN_STATUS.PAST);

export const planSwitchLoadingSelector = ({ user }: UserState) => user.api.planSwitchLoading;
export const planSwitchErrorSelector = ({ user }: UserState) => user.api.planSwitchError;
export const planSwitchSuccessSelector = ({ user }: UserState) => user.api.planSwitchSuccess;

export const userDentalSelector = ({ user }: UserState) => user.hasDental;
export const userMIDSelector = ({ user }: UserState) => user.mid;
export const userMemberIdSelector = ({ user }: UserState) => user.memberId;
export const userFirstNameSelector = ({ user }: UserState) => user.memberName;
export const userNameSelector = ({ user }: UserState) => user.username;
/** Named like a hook, but a selector: whether account settings offer the marketing opt-in. */
export const useMarketingOptInSelector = ({ user }: UserState) => user.marketingSalesOptOutEnabled;
export const userLoadingSelector = ({ user }: UserState) => user.isLoading;
export const userResourcesSelector = ({ user }: UserState) => user.resources;
export const userEnrollPaperlessSelector = ({ user }: UserState) => user.shouldEnrollPaperless;
export const isPharmacyUserSelector = ({ user }: UserState) => user.pharmacyUser;
export const selectIsZorvathUserSelector = ({ user }: UserState) => user.isZorvathUser;

export const showPharmacyTabSelector = createSelector(userResourcesSelector, (resources) =>
  resources.find(({ feature }) => feature === RESOURCE_NAME.FIND_CARE_RX),
);

/** The region code, "QV" to "QZ". */
export const userPlanStateSelector = ({ user }: UserState) => user.planState.slice(0, 2);

export const userSubLineOfBusinessSelector = ({ user }: UserState) => user.subLineOfBusiness;

export const isMedicareUserSelector = (state: UserState) =>
  userSubLineOfBusinessSelector(state) === SUB_LINE_OF_BUSINESS.medicare;

export const isGovernmentUserSelector = (state: UserState) =>
  isMedicareUserSelector(state) || userSubLineOfBusinessSelector(state) === SUB_LINE_OF_BUSINESS.medicaid;

export const userAccessTokenSelector = ({ user }: UserState) => user.tokens.accessToken;
export const userAccessTokenTypeSelector = ({ user }: UserState) => user.tokens.tokenType;
export const userIdTokenSelector = ({ user }: UserState) => user.tokens.idToken;
export const userRefreshTokenTypeSelector = ({ user }: UserState) => user.tokens.refreshToken;
export const tokenRefreshFailedSelector = ({ user }: UserState) => user.tokenRefreshFailed;

/** A refresh may return a malformed ID token. Don't crash screens: partners reject SSO without the claim. */
const ssoTokenOf = (idToken: string): string => {
  try {
    return decodeJwtToken(idToken)?.quillonSsoTokenClaim ?? '';
  } catch {
    return '';
  }
};

export const quillonSsoTokenSelector = createSelector(
  ({ user }: UserState) => user.tokens,
  ({ idToken }) => ssoTokenOf(idToken),
);

export const homeApiLoadingSelector = ({ user }: UserState) => user.api.homeLoading;
/** The member is signed in, and no other plan is loading. */
export const homeApiSuccessfulSelector = (state: UserState) =>
  !homeApiLoadingSelector(state) && userResourcesSelector(state).length > 0;
export const homeApiErrorSelector = ({ user }: UserState) => user.error;
export const homeDataFetchCompleteSelector = ({ user }: UserState) => user.screens.homeFinished;
export const userHasLoggedOutSelector = ({ user }: UserState) => user.loggedOut;
