/** A case flattened for display. Missing values are empty strings. */
export interface ReviewDetails {
  status: string;
  drugName: string;
  effectuationFromDate: string;
  /** The last day of the approval. */
  effectuationDate: string;
  memberName: string;
  providerName: string;
  submittedDate: string;
  turnAroundDate: string;
  caseOutcomeDate: string;
  diagnosisDescription: string;
  caseIdentifier: string;
}

export interface RequestorInfo {
  name: string;
  address: string;
  phoneNumber: string;
}

export interface DocumentDetails {
  id: string;
  name: string;
}
