/** An address of the API inside a record. Having the link is the permission to follow it. */
type Links<Name extends string> = Partial<Record<Name, { href: string }>>;

/** Dollars: a number, or its digits as a text. */
export type Amount = number | string;

/** One claim of the list. Status and category arrive as texts, in English or in Spanish. */
export interface Claim {
  claimId: string;
  billingProvider?: { name?: string };
  insuranceClaimCategory?: string;
  patientFirstName?: string;
  patientMiddleInitial?: string;
  patientLastName?: string;
  patientBirthDate?: string;
  /** The date of service. */
  billingBeginDate?: string;
  claimStatusDescription?: string;
  totalBilled?: Amount;
  /** What the member may owe. */
  patientShareAmount?: Amount;
  _links?: Links<'claims-detail-v2'>;
}

export interface ClaimsResponse {
  claims?: Claim[];
}

export interface ServiceLine {
  serviceDescription?: string;
  billedAmount?: number;
  patientShareAmount?: number;
  totalAppliedDeductibleAmount?: number;
  totalCopayAmount?: number;
  totalCoinsuranceAmount?: number;
}

export interface DrugLine {
  drugName?: string;
  quantityDispensed?: number;
  drugSupplyDayCount?: number;
}

export interface ClaimDetailRecord {
  claimStatusDescription?: string;
  insuranceClaimCategory?: string;
  billingProvider?: { name?: string };
  patient?: { firstName?: string; lastName?: string };
  billingBeginDate?: string;
  /** The claim number that members see. */
  documentControlNumber?: string;
  eobAvailable?: boolean;
  csPhone?: string;
  totalBilledAmount?: number;
  totalNetworkDiscountsAndReductions?: number;
  totalPaidAmount?: number;
  totalOtherInsurancePaidAmount?: number;
  totalPatientShareAmount?: number;
  medical?: { serviceLines?: ServiceLine[] };
  dental?: { serviceLines?: ServiceLine[] };
  /** Null for an adult dependant, whose drugs are nobody else's business. */
  pharmacy?: { serviceLines?: DrugLine[] } | null;
  _links?: Links<'eob-v2'>;
}

/** The steps of the status tracker, in their order. */
export enum StatusTrackerState {
  Received = 'Received',
  Processing = 'Processing',
  Decision = 'Decision',
}
