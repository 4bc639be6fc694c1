/*
 * Defines the coverage query and cleans its response before it reaches the cache. Each coverage
 * record passes through normalizeCoverage, which normalizes the members and then every known plan
 * type, so components can rely on lists being lists and texts being texts.
 */
import { commonApi } from '@core/api/commonApi';
import { isRecord, numberOf, recordsOf, textOf, textOrEmpty, withTexts } from '@core/api/normalize';
import { COVERAGE_TYPE } from '@core/plan/coverageType';

import type { CoverageMember, CoveragePlan, CoverageRecord, CoverageResponse, PlanInfo } from './types';

const personFields = ['firstName', 'lastName', 'dateOfBirth'] as const;

const normalizeMember = (member: CoverageMember): CoverageMember => ({
  ...withTexts(member, ...personFields, 'memberId', 'relationshipTypeCode'),
  mid: numberOf(member.mid),
  policyEffectiveDates: { start: textOf(member.policyEffectiveDates?.start) },
});

/**
 * Takes the field names from the object itself, so every field that was sent is treated as text.
 */
const normalizePlanInfo = (info: PlanInfo): PlanInfo =>
  withTexts(info, ...(Object.keys(info) as (keyof PlanInfo)[]));

/**
 * Benefit highlights are rebuilt with just a name and tiers, while copays and dental members keep
 * their other fields.
 */
const normalizePlan = (plan: CoveragePlan): CoveragePlan => ({
  ...withTexts(plan, 'type', 'planName', 'accessHope', 'corporateEntityCode'),
  planInfo: isRecord(plan.planInfo) ? normalizePlanInfo(plan.planInfo) : undefined,
  benefitHighlights: recordsOf(plan.benefitHighlights).map(({ name, tiers }) => ({
    name: textOf(name),
    tiers: recordsOf(tiers).map((tier) => withTexts(tier, 'name', 'percentage', 'value')),
  })),
  dentalMembers: recordsOf(plan.dentalMembers).map((member) => withTexts(member, ...personFields)),
  copays: recordsOf(plan.copays).map((copay) => withTexts(copay, 'label', 'value')),
});

/** Replaces the plans in place, which keeps the keys in the order they were sent. */
function normalizeCoverage(sent: CoverageRecord): CoverageRecord {
  const coverage = {
    ...sent,
    policyId: textOrEmpty(sent.policyId),
    members: recordsOf(sent.members).map(normalizeMember),
  };
  for (const type of Object.values(COVERAGE_TYPE)) {
    const plan = sent[type];
    // An absent plan type stays absent, whereas one sent as anything but a record becomes null.
    if (plan !== undefined) coverage[type] = isRecord(plan) ? normalizePlan(plan) : null;
  }
  return coverage;
}

export const coverageApi = commonApi('coverageApi').injectEndpoints({
  endpoints: (build) => ({
    getCoverages: build.query<CoverageResponse, { getCoveragesUrl: string }>({
      // The argument is the complete URL, which also makes it the cache key.
      query: ({ getCoveragesUrl }) => getCoveragesUrl,
      transformResponse: ({ coverages }: CoverageResponse) => ({
        coverages: recordsOf(coverages).map(normalizeCoverage),
      }),
    }),
  }),
});

export const { useGetCoveragesQuery } = coverageApi;
