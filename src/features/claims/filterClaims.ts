import { isShortDate } from '@ui/filters/dateRanges';
import type { ActiveFilters } from '@ui/filters/model';

import { ClaimFilterType } from './claimFilterTypes';
import { getFilterMemberId } from './patient';
import type { Claim } from './types';

/** Whether any claim filter is active. */
export { hasActiveFilters as isAFilterActive } from '@ui/filters/filterSet';

type Predicate = (claim: Claim) => boolean;

/** The range is inclusive. A claim without a date of service never matches. */
const isServedWithin = ([from, to]: readonly string[]): Predicate => {
  if (!isShortDate(from) || !isShortDate(to)) return () => false;
  return ({ billingBeginDate: date }) => !!date && from <= date && date <= to && isShortDate(date);
};

/** Claims that lack the value pass the filter. */
const isOneOf = (chosen: readonly string[], valueOf: (claim: Claim) => string | undefined): Predicate => {
  const values = new Set(chosen);
  return (claim) => {
    const value = valueOf(claim);
    return !value || values.has(value);
  };
};

const buildPredicates = (filters: ActiveFilters): Predicate[] => {
  const chosen = (type: string) => filters[type] ?? [];
  const [from, to, ...more] = chosen(ClaimFilterType.DATE_RANGE);
  const predicates: Predicate[] = from && to && more.length === 0 ? [isServedWithin([from, to])] : [];
  const choices: [type: string, valueOf: (claim: Claim) => string | undefined][] = [
    [ClaimFilterType.INSURANCE_CLAIM_CATEGORY, (claim) => claim.insuranceClaimCategory?.toLowerCase()],
    [ClaimFilterType.CLAIM_STATUS_DESCRIPTION, (claim) => claim.claimStatusDescription?.toLowerCase()],
    [ClaimFilterType.PROVIDER, (claim) => claim.billingProvider?.name],
    [ClaimFilterType.MEMBER, getFilterMemberId],
  ];
  choices.forEach(([type, valueOf]) => {
    if (chosen(type).length > 0) predicates.push(isOneOf(chosen(type), valueOf));
  });
  return predicates;
};

/** Returns the claims that match every filter type, in their original order. */
export const getFilteredClaims = (claims: readonly Claim[], filters: ActiveFilters = {}): Claim[] => {
  const predicates = buildPredicates(filters);
  return claims.filter((claim) => predicates.every((predicate) => predicate(claim)));
};
