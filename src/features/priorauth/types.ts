export interface PriorAuthPatient {
  firstName?: string;
  middleInitial?: string;
  lastName?: string;
  birthDate?: string;
}

export interface PriorAuthProvider {
  /** The provider's role; see `PRIOR_AUTH_REFERRAL_PROVIDER_TYPES`. */
  providerTypeCode?: string;
  fullName?: string;
  nationalProviderId?: string;
}

interface Authorization {
  authorizationId?: string;
  authorizationType?: string;
  overallAuthorizationStatusCode?: string;
  patient?: PriorAuthPatient;
  providers?: PriorAuthProvider[];
}

/** A list item: a prior authorization, a referral or a recommended clinical review. */
export interface PriorAuthReferral extends Authorization {
  /** "RR" marks a recommended clinical review. */
  authorizationRequestStatusCode?: string;
  serviceRequestedBeginDate?: string;
  serviceRequestedEndDate?: string;
  serviceActualBeginDate?: string;
  _links?: { preAuthReferralDetails?: { href?: string } };
}

export interface PriorAuthReferralsResponse {
  preAuthReferrals?: PriorAuthReferral[];
}

/** One requested service. */
export interface PriorAuthReferralStatus {
  statusCode?: string;
  statusReason?: string;
  procedureCode?: string;
  procedureCodeDescription?: string;
  /** The number of visits or units. */
  requestedRehabilitationUnits?: number;
  requestedBeginDate?: string | null;
  requestedEndDate?: string | null;
}

export interface PriorAuthReferralDetail extends Authorization {
  subscriberId?: string;
  treatmentSettingCode?: string;
  statuses?: PriorAuthReferralStatus[];
}
