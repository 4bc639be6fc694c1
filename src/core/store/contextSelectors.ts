import { Platform } from 'react-native';

import { configuration } from '@platform/configuration';
import { applicationVersion } from '@platform/device';

import type { CoreState } from './coreState';
import { createSelector } from './createSelector';
import {
  comparedByValue,
  userAccessTokenSelector,
  userPlanStateSelector,
  userStateSelector,
} from './userSelectors';

/** Device and member context sent to third-party services. */
export const launchDarklyDeviceContext = {
  kind: 'device',
  key: 'device-oskel',
  os: Platform.OS,
  appVersion: applicationVersion,
} as const;

const flagUserSelector = createSelector(
  [userStateSelector, ({ pharmacy }: Pick<CoreState, 'pharmacy'>) => pharmacy.hasPrime],
  ({ mid, planState, lineOfBusiness, subLineOfBusiness, accountNumber }, hasPrime) => ({
    key: mid,
    planState,
    lineOfBusiness,
    subLineOfBusiness,
    accountNumber,
    hasPrime,
  }),
  comparedByValue,
);

export const launchDarklyUserContext = createSelector(
  flagUserSelector,
  (user) => ({ kind: 'multi', user, device: launchDarklyDeviceContext }) as const,
);

export const analyticsUserContext = createSelector(
  userStateSelector,
  ({ mid, lineOfBusiness, subLineOfBusiness, accountNumber, selectedPlan, planState }) => ({
    mid,
    lineOfBusiness,
    subLineOfBusiness,
    accountNumber,
    planType: selectedPlan?.planType ?? '',
    corpEnterpriseCode: planState,
    planState,
  }),
  comparedByValue,
);

export type AnalyticsUserContext = ReturnType<typeof analyticsUserContext>;

export const feedbackContextSelector = createSelector(
  [(state: CoreState) => userAccessTokenSelector(state) !== '', userPlanStateSelector],
  (isLoggedIn, planState) => ({
    isLoggedIn,
    environment: configuration.API_ENVIRONMENT === 'Production' ? 'production' : 'acceptance',
    planState,
  }),
);
