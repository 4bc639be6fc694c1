export const PRIOR_AUTH_REFERRAL_TYPES = {
  PREAUTHORIZATION: 'PREAUTHORIZATION',
  REFERRAL: 'REFERRAL',
  /** Only used in routes: the API sends these as prior authorizations. */
  RECOMMENDED_CLINICAL_REVIEWS: 'RECOMMENDED_CLINICAL_REVIEWS',
} as const;

export type RecordType = keyof typeof PRIOR_AUTH_REFERRAL_TYPES;

/** The key of each record type's filters in the slice. */
export const PRIOR_AUTH_FILTER_TYPES = {
  PREAUTHORIZATION: 'priorAuthFilters',
  REFERRAL: 'referralFilters',
  RECOMMENDED_CLINICAL_REVIEWS: 'recommendedClinicalReviewFilters',
} as const;

export type PriorAuthFilterType = (typeof PRIOR_AUTH_FILTER_TYPES)[RecordType];

export const PRIOR_AUTH_REFERRAL_PROVIDER_TYPES = {
  REFERRED: 'REFERRED',
  ATTENDING: 'ATTENDING',
  REFERRING: 'REFERRING',
  SERVICING: 'SERVICING',
} as const;

export const PRIOR_AUTH_STATUSES = {
  APPROVED: 'Approved',
  DENIED: 'Denied',
  PARTIALLY: 'Partially',
  PARTIALLY_APPROVED: 'Partially Approved',
  PENDING: 'Pending',
  PENDED: 'Pended',
} as const;
