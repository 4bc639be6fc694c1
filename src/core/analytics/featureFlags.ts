import { useSyncExternalStore } from 'react';

import { identify, onFlagsChange, prepareFlags, readFlag } from '@platform/flagClient';
import type { FlagContext } from '@platform/flagClient/types';

export const FEATURE_FLAGS = {
  CLAIM_STATUS_TRACKER: 'claim-status-tracker',
  SHOW_PHARMACY_CONTENT_RESTRICTED_PRIME: 'show-pharmacy-content-restricted-prime',
  HIDE_PHARMACY_TAB_RESTRICTED: 'hide-pharmacy-tab-restricted',
  SHOW_PHARMACY_PROGRAMS: 'show-pharmacy-programs',
  SHOW_PCP_VIEW: 'show-pcp-view',
  SHOW_PHARMACY_TAB: 'show-pharmacy-tab',
  SHOW_DASHBOARD_SEARCH_BAR: 'show-dashboard-search-bar',
  RECOMMENDED_CLINICAL_REVIEWS: 'recommended-clinical-review',
} as const;

export type FeatureFlag = (typeof FEATURE_FLAGS)[keyof typeof FEATURE_FLAGS];

/** Defaults to false; re-renders the caller when the flag changes. */
export function useFeatureFlag(name: FeatureFlag): boolean {
  const read = () => readFlag(name);
  return useSyncExternalStore(onFlagsChange, read, read);
}

/** Called when sign-in starts, so the flags are loaded before the first screen reads them. */
export const prepareFeatureFlags = (): Promise<void> => prepareFlags().catch(() => undefined);

/** On failure the flags keep their current values. */
export const identifyFlagContext = (context: FlagContext): Promise<void> =>
  identify(context).catch(() => undefined);
