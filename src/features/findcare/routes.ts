import type { ServerId } from '@core/api/normalize';
import type { Nested } from '@core/navigation/routes';

import type { ProviderLocation } from './pcp/types';

export const FIND_CARE_ROUTE_NAMES = {
  DASHBOARD: 'FindCareDashboard',
  SSO_WEB_VIEW: 'SsoWebView',
} as const;

export const PCP_ROUTE_NAMES = {
  PROVIDER_DETAILS: 'ProviderDetails',
  MEDICAL_GROUP_SURVEY: 'MedicalGroupSurvey',
  PROVIDER_SEARCH: 'ProviderSearch',
  PROVIDER_SEARCH_RESULTS: 'ProviderSearchResults',
  PROVIDER_CHANGE_REVIEW: 'ProviderChangeReview',
  MEDICAL_GROUP_TERMS: 'MedicalGroupTerms',
  PRIMARY_CARE_PROVIDER_TERMS: 'PrimaryCareProviderTerms',
} as const;

export type PcpRoutes = {
  /** `mid` names the member whose provider was just changed. */
  ProviderDetails: { isPCPUpdated: boolean; mid?: ServerId } | undefined;
  /** On the screens of a change, `mid` names the member whom it is for. */
  MedicalGroupSurvey: { mid: ServerId };
  ProviderSearch: { mid: ServerId };
  ProviderSearchResults: undefined;
  ProviderChangeReview: { location: ProviderLocation; mid: ServerId };
  MedicalGroupTerms: undefined;
  PrimaryCareProviderTerms: undefined;
};

declare module '@core/navigation/routes' {
  interface RegisteredRoutes extends PcpRoutes {
    FindCareDashboard: undefined;
    PCP: Nested<PcpRoutes>;
  }
}
