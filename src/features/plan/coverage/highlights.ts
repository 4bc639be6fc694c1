import { getCoverageTypeForCoveragePlan, isMedicalCoverage, isPrescriptionDrugCoverage } from './plans';
import type {
  BenefitHighlightTier,
  CoveragePlan,
  CoveragePrograms,
  UIBenefitHighlight,
  UIBenefitTier,
  UICopayHighlight,
  UICoverageMember,
  UICoverageSummary,
} from './types';

const tiersWithValue = (tiers: readonly BenefitHighlightTier[] = []): UIBenefitTier[] =>
  [...tiers]
    .sort((first, second) => (first.order ?? 0) - (second.order ?? 0))
    .flatMap(({ name, percentage, value }) => {
      const displayValue = percentage || value;
      return displayValue ? { displayValue, isPercentageValue: !!percentage, name } : [];
    });

export const getBenefitHighlightsFromCoveragePlan = (plan: CoveragePlan): UIBenefitHighlight[] =>
  isMedicalCoverage(plan)
    ? (plan.benefitHighlights ?? [])
        .map(({ name, tiers }) => ({ name, tiers: tiersWithValue(tiers) }))
        .filter(({ tiers }) => tiers.length > 0)
    : [];

export const getCopayHighlightsFromCoveragePlan = (plan: CoveragePlan): UICopayHighlight[] =>
  isPrescriptionDrugCoverage(plan)
    ? (plan.copays ?? []).flatMap(({ label, value }) =>
        label && value ? { displayValue: value, name: label } : [],
      )
    : [];

export function getCoverageSummary(plan: CoveragePlan, member: UICoverageMember): UICoverageSummary | null {
  const coverageType = getCoverageTypeForCoveragePlan(plan);
  if (!coverageType || !plan.planInfo) return null;
  const { groupNumber, idNumber, planType, rxBin, rxPCN } = plan.planInfo;
  return {
    coverageType,
    effectiveDate: member.policyEffectiveStartDate,
    groupNumber,
    idNumber,
    planName: plan.planName,
    planType,
    ...(isPrescriptionDrugCoverage(plan) && { rxBIN: rxBin, rxPCN }),
  };
}

export const getProgramsFromCoverage = (plan: CoveragePlan, member: UICoverageMember): CoveragePrograms =>
  isMedicalCoverage(plan)
    ? { keswin: member.showKeswin === true, accessHope: plan.accessHope ?? null }
    : { keswin: false, accessHope: null };
