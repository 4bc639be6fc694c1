import { FILTER_TYPE, type ActiveFilters } from '@ui/filters/model';

/** Claims can also be filtered by category and status; those values are stored in lower case. */
export const ClaimFilterType = {
  ...FILTER_TYPE,
  INSURANCE_CLAIM_CATEGORY: 'insuranceClaimCategory',
  CLAIM_STATUS_DESCRIPTION: 'claimStatusDescription',
} as const;

export const initialActiveFiltersState: ActiveFilters = {
  [ClaimFilterType.DATE_RANGE]: [],
  [ClaimFilterType.MEMBER]: [],
  [ClaimFilterType.PROVIDER]: [],
  [ClaimFilterType.INSURANCE_CLAIM_CATEGORY]: [],
  [ClaimFilterType.CLAIM_STATUS_DESCRIPTION]: [],
};
