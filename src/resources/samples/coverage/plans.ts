/*
 * Builds two sample coverage records, one per policy, and wraps them in a single response. Shared
 * fragments such as `since2020` and `medical` are spread into plan objects, and each finished plan
 * is placed under its key in a record. The `ui` entries are written by hand and must agree with
 * the plans' positions in the records. The last export is derived from the response by removing
 * those entries, so it follows later edits to the plans.
 */
import type { CoveragePlan, CoverageRecord, PlanInfo } from '@features/plan/coverage/types';

import { samplePolicies } from '../family';

import { copays, dentalHighlightsByClass, dentalHighlightsByService, medicalHighlights } from './highlights';
import {
  mockCoverageMemberDependant,
  mockCoverageMemberSpouse,
  mockCoverageMemberSubscriber,
  mockDentalMemberDependant,
  mockDentalMemberSpouse,
  mockDentalMemberSubscriber,
} from './members';

/**
 * Spread into the medical, dental and transportation plan infos. The prescription and vision infos
 * write out their own effective date and carry no end date.
 */
const since2020 = { effectiveDate: '2020-01-01', endDate: '9999-12-31' };

export const mockMedicalPlanInfo = {
  ...since2020,
  groupNumber: 'KV4821',
  idNumber: null,
  planType: 'PPO+',
  productType: 'PPO+',
} satisfies PlanInfo;

export const mockPrescriptionPlanInfo = {
  effectiveDate: '2020-01-01',
  groupNumber: 'KV4821',
  idNumber: 'VQV842200101',
  planType: 'PPO+',
  productType: 'PPO+',
  rxBin: '610455',
  rxPCN: 'VQV',
} satisfies PlanInfo;

/**
 * Holds what the two medical plans have in common. It has no `ui` entry, so each plan that spreads
 * it has to add one with its own ID.
 */
const medical = {
  type: 'Medical',
  planName: 'PPO PLUS',
  planInfo: mockMedicalPlanInfo,
  accessHope: 'EXPANDED',
  pcpMedicalGroupRequired: true,
  benefitHighlights: medicalHighlights,
};

export const mockMedicalCoverage = {
  ...medical,
  ui: { coverageType: 'medical', id: 'medical-plan-2' },
} satisfies CoveragePlan;

/**
 * The overrides must come after the spread to win. `planInfo` is replaced as a whole, so the group
 * number and dates survive only because the shared info is spread again inside it.
 */
export const mockMedicalCoverageB = {
  ...medical,
  planName: 'HMO PLUS',
  planInfo: { ...mockMedicalPlanInfo, planType: 'HMO' },
  accessHope: 'GENERAL',
  ui: { coverageType: 'medical', id: 'medical-plan-6' },
} satisfies CoveragePlan;

export const mockDentalCoverage = {
  type: 'Dental',
  planName: 'VELORIN DENTAL CARE',
  planInfo: { ...since2020, groupNumber: '482113', idNumber: '842200101', planType: 'VDENT' },
  benefitHighlights: dentalHighlightsByService,
  dentalMembers: [mockDentalMemberDependant],
  ui: { coverageType: 'dental', id: 'dental-plan-1' },
} satisfies CoveragePlan;

/**
 * Takes its group number, ID number and dates from the first dental plan, so editing them there
 * changes both plans.
 */
export const mockDentalCoverageB = {
  type: 'Dental',
  planName: 'PPO DENTAL +',
  planInfo: { ...mockDentalCoverage.planInfo, planType: 'PDENT' },
  benefitHighlights: dentalHighlightsByClass,
  dentalMembers: [mockDentalMemberSpouse, mockDentalMemberSubscriber],
  ui: { coverageType: 'dental', id: 'dental-plan-5' },
} satisfies CoveragePlan;

export const mockPrescriptionDrugCoverage = {
  type: 'Prescription Drug',
  planName: 'PPO PLUS',
  planInfo: mockPrescriptionPlanInfo,
  copays,
  ui: { coverageType: 'prescriptionDrug', id: 'prescriptionDrug-plan-3' },
} satisfies CoveragePlan;

export const mockTransportationCoverage = {
  type: 'Transportation',
  planName: 'HMO',
  planInfo: { ...since2020, planType: 'MAPD', idNumber: '842200101', groupNumber: 'MA1005' },
  corporateEntityCode: 'QZ1',
  ui: { coverageType: 'transportation', id: 'transportation-plan-4' },
} satisfies CoveragePlan;

export const mockVisionCoverage = {
  type: 'Vision',
  planName: 'VELORIN VISION',
  planInfo: { effectiveDate: '2020-08-10', groupNumber: '482127', idNumber: '842200101', planType: 'PPO+' },
  ui: { coverageType: 'vision', id: 'vision-plan-7' },
} satisfies CoveragePlan;

const adults = [mockCoverageMemberSpouse, mockCoverageMemberSubscriber];
/**
 * A copy, so the dependant in the first record keeps the provider list from the members file while
 * this one has an empty list.
 */
const dependantWithoutProvider = { ...mockCoverageMemberDependant, primaryCareProvider: [] };

/** The order of the plan keys matters: it numbers the plans. */
export const mockCoverage: CoverageRecord = {
  policyId: samplePolicies.first,
  members: [mockCoverageMemberDependant, ...adults],
  dental: mockDentalCoverage,
  medical: mockMedicalCoverage,
  prescriptionDrug: mockPrescriptionDrugCoverage,
  vision: null,
  transportation: mockTransportationCoverage,
};

/**
 * Plan numbers run on from the first record and skip null plans. There, dental is 1, medical 2,
 * prescription drug 3 and transportation 4, since vision is null; here, dental is 5, medical 6 and
 * vision 7. Adding, removing or moving a plan means renumbering the `ui` IDs after it.
 */
export const mockCoverageB: CoverageRecord = {
  policyId: samplePolicies.second,
  members: [dependantWithoutProvider, ...adults],
  dental: mockDentalCoverageB,
  medical: mockMedicalCoverageB,
  prescriptionDrug: null,
  vision: mockVisionCoverage,
};

/**
 * The first record must stay first, because the plan IDs count through the records in this order.
 * The JSON copy below drops each `ui` key but keeps null plans, as only undefined values are left
 * out.
 */
export const mockCoveragesResponse = { coverages: [mockCoverage, mockCoverageB] };

/** The response as the server sends it. */
export const mockCoveragesResponseWithoutUIMeta: typeof mockCoveragesResponse = JSON.parse(
  JSON.stringify(mockCoveragesResponse, (key, value) => (key === 'ui' ? undefined : value)),
);
