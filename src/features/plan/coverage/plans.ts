import { COVERAGE_TYPE, type CoverageType } from '@core/plan/coverageType';
import { formattedDate } from '@core/utils/dates';
import { isArrayWithLength } from '@core/utils/lists';

import type { CoveragePlan, CoverageRecord, UICoverageCard } from './types';

type MaybePlan = CoveragePlan | null | undefined;
type Coverages = readonly CoverageRecord[] | null | undefined;

const { DENTAL, MEDICAL, PRESCRIPTION_DRUG, TRANSPORTATION, VISION } = COVERAGE_TYPE;
const coverageTypes = Object.values(COVERAGE_TYPE);
const cardOrder = [MEDICAL, DENTAL, PRESCRIPTION_DRUG, VISION, TRANSPORTATION];

const isCoverageType = (key: string): key is CoverageType => coverageTypes.some((type) => type === key);

/** Gives every plan an id, numbered across the whole document in the order of the keys as sent. */
export function appendUIMetaDataToCoverageResponse(coverages: Coverages): CoverageRecord[] {
  let count = 0;
  return (coverages ?? []).map((coverage) => {
    const labeled = { ...coverage };
    for (const coverageType of Object.keys(coverage).filter(isCoverageType)) {
      const plan = coverage[coverageType];
      if (!plan) continue;
      count += 1;
      labeled[coverageType] = { ...plan, ui: { coverageType, id: `${coverageType}-plan-${count}` } };
    }
    return labeled;
  });
}

/** One card per labeled plan, grouped by type. A dental plan that covers nobody has no card. */
export const getUICoverageCardsFromCoverageResponse = (coverages: Coverages): UICoverageCard[] =>
  cardOrder.flatMap((coverageType) =>
    (coverages ?? []).flatMap(({ policyId, [coverageType]: plan }) => {
      if (!plan?.ui || (coverageType === DENTAL && !isArrayWithLength(plan.dentalMembers))) return [];
      return {
        ...plan.planInfo,
        coverageType,
        effectiveDate: formattedDate(plan.planInfo?.effectiveDate),
        policyId,
        type: plan.type,
        uiCoverageId: plan.ui.id,
      };
    }),
  );

export const findCoverage = (coverages: Coverages, policyId: string): CoverageRecord | null =>
  coverages?.find((coverage) => coverage.policyId === policyId) ?? null;

export const getCoveragePlansFromCoverage = (coverage?: CoverageRecord | null): CoveragePlan[] =>
  coverageTypes.flatMap((type) => coverage?.[type] ?? []);

export const findCoveragePlan = (
  coverage: CoverageRecord | null,
  uiCoverageId: string,
): CoveragePlan | null =>
  getCoveragePlansFromCoverage(coverage).find(({ ui }) => ui?.id === uiCoverageId) ?? null;

export const getCoverageTypeForCoveragePlan = (plan: MaybePlan) => plan?.ui?.coverageType;

export const isCoveragePlanOfType = (plan: MaybePlan, type: CoverageType): boolean =>
  getCoverageTypeForCoveragePlan(plan) === type;

export const isMedicalCoverage = (plan: MaybePlan) => isCoveragePlanOfType(plan, MEDICAL);
export const isDentalCoverage = (plan: MaybePlan) => isCoveragePlanOfType(plan, DENTAL);
export const isPrescriptionDrugCoverage = (plan: MaybePlan) => isCoveragePlanOfType(plan, PRESCRIPTION_DRUG);
export const isTransportationCoverage = (plan: MaybePlan) => isCoveragePlanOfType(plan, TRANSPORTATION);
export const isVisionCoverage = (plan: MaybePlan) => isCoveragePlanOfType(plan, VISION);
