import type { Nested } from '@core/navigation/routes';

export const CLAIMS_ROUTE_NAMES = {
  CLAIMS: 'Claims',
  CLAIMS_SUMMARY: 'ClaimsSummary',
  CLAIM_DETAIL: 'ClaimDetail',
  CLAIM_EOB: 'ClaimEob',
  CLAIM_TERMS: 'ClaimTerms',
  PRE_CHAT_FORM: 'PreChatForm',
  SPENDING: 'Spending',
  CLINICAL_REVIEWS: 'ClinicalReviews',
  CLINICAL_REVIEW_DETAILS: 'ClinicalReviewDetails',
  CLINICAL_REVIEW_DOCUMENT: 'ClinicalReviewDocument',
  FILTERS_CLAIMS: 'FiltersClaims',
  FILTER_CLAIMS_BY_DATE_RANGE: 'FilterClaimsByDateRange',
  FILTER_CLAIMS_BY_MEMBER: 'FilterClaimsByMember',
  FILTER_CLAIMS_BY_PROVIDER: 'FilterClaimsByProvider',
  PRIOR_AUTH_REFERRALS_LIST: 'PriorAuthReferralsList',
  RECOMMENDED_CLINICAL_REVIEWS: 'RecommendedClinicalReviews',
  RECOMMENDED_CLINICAL_REVIEW_DETAILS: 'RecommendedClinicalReviewDetails',
  PRIOR_AUTH_FILTERS: 'PriorAuthFilters',
  FILTER_BY_DATE_RANGE: 'PriorAuthReferralFilterByDateRange',
  FILTER_BY_MEMBER: 'PriorAuthReferralFilterByMember',
  FILTER_BY_PROVIDER: 'PriorAuthReferralFilterByProvider',
} as const;

/** An adjusted or reversed claim keeps the ID, so the lists also pass the URL of the claim that was pressed. */
export interface ClaimParams {
  claimId: string;
  detailUrl?: string;
}

export type ClaimsRoutes = {
  Claims: undefined;
  ClaimsSummary: undefined;
  ClaimDetail: ClaimParams;
  ClaimEob: ClaimParams;
  ClaimTerms: undefined;
  FiltersClaims: undefined;
  FilterClaimsByDateRange: undefined;
  FilterClaimsByMember: undefined;
  FilterClaimsByProvider: undefined;
};

declare module '@core/navigation/routes' {
  interface RegisteredRoutes extends ClaimsRoutes {
    ClaimsList: Nested<ClaimsRoutes>;
  }
}
