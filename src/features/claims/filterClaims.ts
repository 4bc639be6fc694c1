import { ClaimFilterType } from './claimFilterTypes';
import { isShortDate } from '@ui/filters/dateRanges';
import type { ActiveFilters } from '@ui/filters/model';
import { getFilterMemberId } from './patient';
import type { Claim } from './types';

/** Whether the list of claims is narrowed at all. */
export { hasActiveFilters as isAFilterActive } from '@ui/filters/filterSet';

type Test = (claim: Claim) => boolean;

/** Both ends are included. A claim without a date of service lies in no range. */
const isServedWithin = ([from, to]: readonly string[]): Test => {
  if (!isShortDate(from) || !isShortDate(to)) return () => false;
  return ({ billingBeginDate: date }) => !!date && from <= date && date <= to && isShortDate(date);
};

/** A claim that doesn't say it is kept: nothing speaks against it. */
const isOneOf = (chosen: readonly string[], valueOf: (claim: Claim) => string | undefined): Test => {
  const values = new Set(chosen);
  return (claim) => {
    const value = valueOf(claim);
    return !value || values.has(value);
  };
};

const testsOf = (filters: ActiveFilters): Test[] => {
  const chosen = (type: string) => filters[type] ?? [];
  const [from, to, ...more] = chosen(ClaimFilterType.DATE_RANGE);
  const tests: Test[] = from && to && more.length === 0 ? [isServedWithin([from, to])] : [];
  const choices: [type: string, valueOf: (claim: Claim) => string | undefined][] = [
    [ClaimFilterType.INSURANCE_CLAIM_CATEGORY, (claim) => claim.insuranceClaimCategory?.toLowerCase()],
    [ClaimFilterType.CLAIM_STATUS_DESCRIPTION, (claim) => claim.claimStatusDescription?.toLowerCase()],
    [ClaimFilterType.PROVIDER, (claim) => claim.billingProvider?.name],
    [ClaimFilterType.MEMBER, getFilterMemberId],
  ];
  choices.forEach(([type, valueOf]) => {
    if (chosen(type).length > 0) tests.push(isOneOf(chosen(type), valueOf));
  });
  return tests;
};

/** The claims that meet the filters of every type, in their order. */
export const getFilteredClaims = (claims: readonly Claim[], filters: ActiveFilters = {}): Claim[] => {
  const tests = testsOf(filters);
  return claims.filter((claim) => tests.every((test) => test(claim)));
};
