import { useMemo } from 'react';

import { useAppSelector } from '@core/store/hooks';
import { userMIDSelector } from '@core/store/userSelectors';
import { safeParseInt } from '@core/utils/numbers';

import {
  getBenefitHighlightsFromCoveragePlan,
  getCopayHighlightsFromCoveragePlan,
  getCoverageSummary,
  getProgramsFromCoverage,
} from './highlights';
import { getCoverageMembers, getInitialCoverageMember } from './members';
import { findCoverage, findCoveragePlan } from './plans';
import type { CoverageRecord } from './types';
import { useCoveragesWithMetaData } from './useCoverages';

function detailOf(activeCoverage: CoverageRecord, uiCoverageId: string, chosenMID: number, userMID: number) {
  const plan = findCoveragePlan(activeCoverage, uiCoverageId);
  const allMembers = getCoverageMembers(activeCoverage, plan);
  const isChosenCovered = chosenMID !== 0 && allMembers.some(({ mid }) => mid === chosenMID);
  const member = getInitialCoverageMember(allMembers, { mid: isChosenCovered ? chosenMID : userMID });
  return {
    activeCoverage,
    activeCoveragePlan: plan,
    activeMember: member,
    allMembers,
    benefitHighlights: plan ? getBenefitHighlightsFromCoveragePlan(plan) : [],
    copayHighlights: plan ? getCopayHighlightsFromCoveragePlan(plan) : [],
    coverageSummary: plan && member && getCoverageSummary(plan, member),
    programs: plan && member && getProgramsFromCoverage(plan, member),
  };
}

export type CoverageDetailData = ReturnType<typeof detailOf>;

interface DetailRequest {
  /** Takes precedence over the signed-in member. */
  defaultCoverageMemberMID?: string;
  policyId: string;
  uiCoverageId: string;
}

/** One plan, for one of its members. `isError` is true during the first load too: check `isLoading` first. */
export function useHandleCoverageDetailScreenFocus({
  defaultCoverageMemberMID,
  policyId,
  uiCoverageId,
}: DetailRequest) {
  const userMID = safeParseInt(useAppSelector(userMIDSelector));
  const { data: coverages, isError, ...outcome } = useCoveragesWithMetaData();
  const data = useMemo(() => {
    const coverage = findCoverage(coverages, policyId);
    return coverage
      ? detailOf(coverage, uiCoverageId, safeParseInt(defaultCoverageMemberMID), userMID)
      : undefined;
  }, [coverages, defaultCoverageMemberMID, policyId, uiCoverageId, userMID]);
  return { ...outcome, data, isError: isError || userMID === 0 || !data?.activeMember?.memberId };
}
