import { weakMapMemoize } from '@reduxjs/toolkit';

import { uniqueBy } from '@core/utils/lists';
import { getMinimumFromDateRange } from '@ui/filters/dateRanges';
import type { MemberOption, ProviderOption } from '@ui/filters/model';

import { getMostRecentClaims } from './claimList';
import { getFilterMemberId } from './patient';
import type { Claim } from './types';

type Claims = readonly Claim[];

/** The patients whose names and birth dates are known. */
export const extractUniqueMembers = (claims: Claims = []): MemberOption[] =>
  uniqueBy(
    claims.filter((claim) => claim.patientFirstName && claim.patientLastName && claim.patientBirthDate),
    getFilterMemberId,
  ).map((claim) => ({
    firstName: claim.patientFirstName,
    middleInitial: claim.patientMiddleInitial,
    lastName: claim.patientLastName,
    dateOfBirth: claim.patientBirthDate,
    id: getFilterMemberId(claim),
  }));

export interface ClaimProviderOption extends ProviderOption {
  billingBeginDate: string;
}

/** Sorted by the date of each provider's first claim in the list, newest first. */
export const extractUniqueClaimProviders = (claims: Claims = []): ClaimProviderOption[] =>
  getMostRecentClaims(uniqueBy(claims, (claim) => claim.billingProvider?.name || '')).map((claim) => ({
    id: claim.claimId,
    provider: claim.billingProvider?.name ?? '',
    billingBeginDate: claim.billingBeginDate ?? '',
  }));

/** Ignores case, as the filters do. */
export const extractUniqueClaimCategories = (claims: Claims = []) =>
  uniqueBy(claims, (claim) => claim.insuranceClaimCategory?.toLowerCase()).map(
    ({ claimId, insuranceClaimCategory }) => ({
      claimId,
      insuranceClaimCategory,
    }),
  );

/** Ignores case, as the filters do. */
export const extractUniqueClaimStatuses = (claims: Claims = []) =>
  uniqueBy(claims, (claim) => claim.claimStatusDescription?.toLowerCase()).map(
    ({ claimId, claimStatusDescription }) => ({
      claimId,
      claimStatusDescription,
    }),
  );

/** The earliest date of service, or an empty string. */
export const getClaimsMinimumFromDateRange = (claims: Claims = []): string =>
  getMinimumFromDateRange(claims, 'billingBeginDate');

/**
 * The filter screens' options. Memoized, so thousands of claims are scanned once, when the first screen
 * opens, and again only when the claims change. Claims without a provider name pass every provider filter,
 * so they get no option.
 */
export const getClaimFilterOptions = weakMapMemoize((claims: Claims) => ({
  members: extractUniqueMembers(claims),
  providers: extractUniqueClaimProviders(claims).filter(({ provider }) => provider),
  categories: extractUniqueClaimCategories(claims),
  statuses: extractUniqueClaimStatuses(claims),
}));
