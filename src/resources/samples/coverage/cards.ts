import type { CoveragePlan, UICoverageCard, UICoverageSummary } from '@features/plan/coverage/types';

import { samplePolicies } from '../family';

import {
  mockDentalCoverage,
  mockDentalCoverageB,
  mockMedicalCoverage,
  mockMedicalCoverageB,
  mockPrescriptionDrugCoverage,
  mockPrescriptionPlanInfo,
  mockTransportationCoverage,
  mockVisionCoverage,
} from './plans';

type LabeledPlan = CoveragePlan & Required<Pick<CoveragePlan, 'ui' | 'planInfo'>>;

const { first, second } = samplePolicies;

const card = (
  { planInfo, type, ui }: LabeledPlan,
  policyId: string,
  effectiveDate = 'Jan 1, 2020',
): UICoverageCard => ({
  ...planInfo,
  coverageType: ui.coverageType,
  effectiveDate,
  policyId,
  type,
  uiCoverageId: ui.id,
});

export const mockUICoverageCardMedical = card(mockMedicalCoverage, first);
export const mockUICoverageCardDental = card(mockDentalCoverage, first);
export const mockUICoverageCardPrescriptionDrug = card(mockPrescriptionDrugCoverage, first);
export const mockUICoverageCardVision = card(mockVisionCoverage, second, 'Aug 10, 2020');
export const mockUICoverageCardTransportation = card(mockTransportationCoverage, first);

export const mockUICoverageCards = [
  mockUICoverageCardMedical,
  card(mockMedicalCoverageB, second),
  mockUICoverageCardDental,
  card(mockDentalCoverageB, second),
  mockUICoverageCardPrescriptionDrug,
  mockUICoverageCardVision,
  mockUICoverageCardTransportation,
];

const summary = ({ planInfo, planName, ui }: LabeledPlan): UICoverageSummary => ({
  coverageType: ui.coverageType,
  effectiveDate: '2020-01-01',
  groupNumber: planInfo.groupNumber,
  idNumber: planInfo.idNumber,
  planName,
  planType: planInfo.planType,
});

export const mockUICoverageSummaryMedical = summary(mockMedicalCoverage);
export const mockUICoverageSummaryDental = summary(mockDentalCoverage);
export const mockUICoverageSummaryTransportation = summary(mockTransportationCoverage);
export const mockUICoverageSummaryVision = summary(mockVisionCoverage);
export const mockUICoverageSummaryPrescriptionDrug: UICoverageSummary = {
  ...summary(mockPrescriptionDrugCoverage),
  rxBIN: mockPrescriptionPlanInfo.rxBin,
  rxPCN: mockPrescriptionPlanInfo.rxPCN,
};
