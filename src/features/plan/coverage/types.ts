import type { CoverageType } from '@core/plan/coverageType';

export const RELATIONSHIP_CODE = { DEPENDANT: 'DEP', SPOUSE: 'SPS', SUBSCRIBER: 'SUB' } as const;

export const ACCESS_HOPE_STATUS = { EXPANDED: 'EXPANDED', GENERAL: 'GENERAL' } as const;

export interface DentalMember {
  firstName?: string;
  lastName?: string;
  dateOfBirth?: string;
}

export interface CoverageMember extends DentalMember {
  memberId?: string;
  /** A number here, but a string in the home document. */
  mid?: number;
  /** One of `RELATIONSHIP_CODE`. */
  relationshipTypeCode?: string;
  policyEffectiveDates?: { start?: string; end?: string };
  showKeswin?: boolean;
}

export interface PlanInfo {
  effectiveDate?: string;
  endDate?: string;
  groupNumber?: string;
  idNumber?: string | null;
  planType?: string;
  productType?: string;
  rxBin?: string;
  rxPCN?: string;
}

export interface BenefitHighlightTier {
  /** The provider network, such as "PPO" or "Out of Network". */
  name?: string;
  order?: number;
  /** Display text such as "80%"; takes precedence over `value`. */
  percentage?: string | null;
  value?: string | null;
}

export interface BenefitHighlight {
  name?: string;
  tiers?: BenefitHighlightTier[];
}

export interface PrescriptionDrugCopay {
  label?: string;
  value?: string;
}

/** Added by the app, because the server gives plans no id. */
export interface PlanUIMeta {
  coverageType: CoverageType;
  id: string;
}

export interface CoveragePlan {
  /** The coverage type as the server words it, such as "Prescription Drug". */
  type?: string;
  planName?: string;
  planInfo?: PlanInfo;
  /** Medical plans. */
  benefitHighlights?: BenefitHighlight[];
  /** Medical plans: one of `ACCESS_HOPE_STATUS`. */
  accessHope?: string | null;
  /** Dental plans. */
  dentalMembers?: DentalMember[];
  /** Prescription drug plans. */
  copays?: PrescriptionDrugCopay[];
  /** Transportation plans. */
  corporateEntityCode?: string;
  ui?: PlanUIMeta;
}

/** One policy. The order of its plan keys decides the plans' ids. */
export interface CoverageRecord extends Partial<Record<CoverageType, CoveragePlan | null>> {
  policyId: string;
  members?: CoverageMember[];
}

export interface CoverageResponse {
  coverages?: CoverageRecord[];
}

export interface UICoverageCard extends PlanInfo {
  coverageType: CoverageType;
  /** Formatted for display. */
  effectiveDate?: string;
  policyId: string;
  type?: string;
  uiCoverageId: string;
}

export interface UICoverageMember {
  birthday?: string;
  memberId?: string;
  mid?: number;
  name: string;
  relationshipCode?: string;
  policyEffectiveStartDate?: string;
  showKeswin?: boolean;
}

export interface UIBenefitTier {
  displayValue: string;
  isPercentageValue: boolean;
  name?: string;
}

export interface UIBenefitHighlight {
  name?: string;
  tiers: UIBenefitTier[];
}

export interface UICopayHighlight {
  displayValue: string;
  name: string;
}

export interface UICoverageSummary {
  coverageType: CoverageType;
  /** When the member's policy started, not the plan. */
  effectiveDate?: string;
  groupNumber?: string;
  idNumber?: string | null;
  planName?: string;
  planType?: string;
  rxBIN?: string;
  rxPCN?: string;
}

export interface CoveragePrograms {
  keswin: boolean;
  accessHope: string | null;
}
