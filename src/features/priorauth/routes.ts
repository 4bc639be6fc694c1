import type { Nested } from '@core/navigation/routes';

import type { RecordType } from './constants';

export const PRIOR_AUTH_REFERRALS_ROUTE_NAMES = {
  PRIOR_AUTH_FILTERS: 'PriorAuthFilters',
  FILTER_BY_DATE_RANGE: 'PriorAuthReferralFilterByDateRange',
  FILTER_BY_MEMBER: 'PriorAuthReferralFilterByMember',
  FILTER_BY_PROVIDER: 'PriorAuthReferralFilterByProvider',
  SUMMARY: 'PriorAuthReferrals',
  DETAILS: 'PriorAuthReferralDetails',
  TERMS: 'PriorAuthTerms',
  REFERRAL_FILTERS: 'ReferralFilters',
} as const;

export type PriorAuthRoutes = {
  PriorAuthReferrals: undefined;
  PriorAuthReferralDetails: DetailsParams;
  PriorAuthTerms: undefined;
  PriorAuthFilters: { recordType: Exclude<RecordType, 'REFERRAL'> };
  ReferralFilters: undefined;
  PriorAuthReferralFilterByDateRange: { authorizationType: RecordType };
  PriorAuthReferralFilterByMember: { authorizationType: RecordType };
  PriorAuthReferralFilterByProvider: {
    authorizationType: RecordType;
    referralType?: 'referredTo' | 'referredBy';
  };
};

export type DetailsParams = { authorizationType?: string; detailsUrl: string };

declare module '@core/navigation/routes' {
  interface RegisteredRoutes extends PriorAuthRoutes {
    PriorAuthReferralsList: Nested<PriorAuthRoutes>;
    RecommendedClinicalReviews: undefined;
    RecommendedClinicalReviewDetails: { detailsUrl: string };
  }
}
