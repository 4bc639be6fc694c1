/** An API link inside a record. Its presence means the member may access it. */
type Links<Name extends string> = Partial<Record<Name, { href: string }>>;

/** A number, or a string that usually holds one. */
export type Amount = number | string;

/** A claim list item. Status and category are strings, in English or Spanish. */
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
  billedAmount?: Amount;
  patientShareAmount?: Amount;
  totalAppliedDeductibleAmount?: Amount;
  totalCopayAmount?: Amount;
  totalCoinsuranceAmount?: Amount;
}

export interface DrugLine {
  drugName?: string;
  quantityDispensed?: Amount;
  drugSupplyDayCount?: Amount;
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
  totalBilledAmount?: Amount;
  totalNetworkDiscountsAndReductions?: Amount;
  totalPaidAmount?: Amount;
  totalOtherInsurancePaidAmount?: Amount;
  totalPatientShareAmount?: Amount;
  medical?: { serviceLines?: ServiceLine[] };
  dental?: { serviceLines?: ServiceLine[] };
  /** Null for an adult dependent, whose drugs are private. */
  pharmacy?: { serviceLines?: DrugLine[] } | null;
  _links?: Links<'eob-v2'>;
}

/** The steps of the status tracker, in their order. */
export enum StatusTrackerState {
  Received = 'Received',
  Processing = 'Processing',
  Decision = 'Decision',
}
