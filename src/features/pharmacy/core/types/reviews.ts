import type { MemberId } from './common';

export interface ClinicalReviewDrug {
  drugName?: string;
  nationalDrugCode?: string;
  /** The first and last day of the approval. */
  paEffectuationFromDate?: string;
  paEffectuationThruDate?: string;
  program?: { programTypeCode?: string; caseOutcomeDescription?: string }[];
}

/** A provider's request to approve a drug, as the server sends it. */
export interface ClinicalReviewCaseRecord {
  caseIdentifier?: string;
  statusCode?: string;
  /** When the request was submitted. */
  slaStartTimestamp?: string;
  /** When a decision is due. */
  slaTurnAroundTime?: string;
  caseOutcomeTimestamp?: string;
  drug?: ClinicalReviewDrug[];
  diagnosis?: { description?: string }[];
  provider?: {
    givenName?: string;
    familyName?: string;
    cityName?: string;
    stateProvinceCode?: string;
    postalCode?: string;
    phoneNumber?: string;
  };
  document?: { id?: string; type?: string }[];
}

export interface ClinicalReviewMember {
  genderCode?: string;
  clientCode?: string;
  familyName?: string;
  givenName?: string;
  middleName?: string;
  dateOfBirth?: string;
}

/** One member's entry in the response. `response` is empty or null for a member without reviews. */
export interface ClinicalReviewMemberReply {
  mid: MemberId;
  response?: { member?: ClinicalReviewMember & { case: ClinicalReviewCaseRecord[] } } | null;
}

/** A case together with the member it belongs to. */
export interface ClinicalReviewCase extends ClinicalReviewCaseRecord, ClinicalReviewMember {
  mid: MemberId;
}
