import type { ResourceLink } from './resources';

export const PLAN_STATUS = { CURRENT: 'Active', PAST: 'Cancelled' } as const;

export const SUB_LINE_OF_BUSINESS = {
  medicare: 'Medicare',
  medicaid: 'Medicaid',
  group: 'Group',
  retail: 'Retail',
} as const;

/** The result of sign-in; updated on token refresh. */
export interface AuthTokens {
  accessToken: string;
  accessTokenExpirationDate: string;
  authorizeAdditionalParameters: Record<string, string>;
  tokenAdditionalParameters: Record<string, string>;
  idToken: string;
  refreshToken: string;
  scopes: string[];
  tokenType: string;
}

export interface TokenRefreshResponse {
  access_token: string;
  id_token?: string;
  refresh_token?: string;
  token_type: string;
  scope?: string;
  expires_in?: number;
}

/** Two records are the same plan when their home links are equal. */
export interface PlanRecord {
  planType: string;
  lineOfBusiness: string;
  benefitsType: string;
  accountName: string;
  policyStatus: string;
  _links: { home: { href: string } };
}

export type DocumentLinks = Record<string, { href: string; name?: string }>;

/** The home document of one of the member's plans. */
export interface HomeResponse {
  memberName: string;
  memberLastName: string;
  dateOfBirth?: string;
  accountName: string;
  accountNumber: string;
  mid: string;
  memberId: string;
  planState: string;
  lineOfBusiness: string;
  subLineOfBusiness: string;
  healthPlanStatus?: string;
  csPhone: string;
  marketingSalesOptOutEnabled: boolean;
  otherPlans: PlanRecord[];
  _links: DocumentLinks;
}

/** Restored when a plan switch fails. */
export interface PlanSnapshot {
  allPlans: PlanRecord[];
  selectedPlan: PlanRecord | null;
  resources: ResourceLink[];
}
