import { weakMapMemoize } from '@reduxjs/toolkit';

import { getMostRecentClaims } from './claimList';
import { getMinimumFromDateRange } from '@ui/filters/dateRanges';
import type { MemberOption, ProviderOption } from '@ui/filters/model';
import { getFilterMemberId } from './patient';
import type { Claim } from './types';

type Claims = readonly Claim[];

/** The first claim of each kind, in the order of the list. */
const firstOfEach = (claims: Claims, kindOf: (claim: Claim) => string | undefined): Claim[] => {
  const first = new Map<string | undefined, Claim>();
  claims.forEach((claim) => {
    const kind = kindOf(claim);
    if (!first.has(kind)) first.set(kind, claim);
  });
  return [...first.values()];
};

/** The patients whose names and birth dates are known. */
export const extractUniqueMembers = (claims: Claims = []): MemberOption[] =>
  firstOfEach(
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

/** By the date of each provider's first claim in the list, newest first. */
export const extractUniqueClaimProviders = (claims: Claims = []): ClaimProviderOption[] =>
  getMostRecentClaims(firstOfEach(claims, (claim) => claim.billingProvider?.name || '')).map((claim) => ({
    id: claim.claimId,
    provider: claim.billingProvider?.name ?? '',
    billingBeginDate: claim.billingBeginDate ?? '',
  }));

export const extractUniqueClaimCategories = (claims: Claims = []) =>
  firstOfEach(claims, (claim) => claim.insuranceClaimCategory).map(({ claimId, insuranceClaimCategory }) => ({
    claimId,
    insuranceClaimCategory,
  }));

export const extractUniqueClaimStatuses = (claims: Claims = []) =>
  firstOfEach(claims, (claim) => claim.claimStatusDescription).map(({ claimId, claimStatusDescription }) => ({
    claimId,
    claimStatusDescription,
  }));

/** The earliest date of service, or the empty text. */
export const getClaimsMinimumFromDateRange = (claims: Claims = []): string =>
  getMinimumFromDateRange(claims, 'billingBeginDate');

/**
 * What the filter screens offer. Thousands of claims are walked through once, when the first of the screens opens,
 * and again only when other claims have arrived. Claims without a provider's name pass every choice of providers,
 * so there is nothing to choose for them.
 */
export const getClaimFilterOptions = weakMapMemoize((claims: Claims) => ({
  members: extractUniqueMembers(claims),
  providers: extractUniqueClaimProviders(claims).filter(({ provider }) => provider),
  categories: extractUniqueClaimCategories(claims),
  statuses: extractUniqueClaimStatuses(claims),
}));
