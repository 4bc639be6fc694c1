import type { Nested } from '@core/navigation/routes';

import type { PharmacyListTab, PharmacySearchMode } from './core/constants';
import type { PastPharmacyClaim } from './core/types/cabinet';
import type { Link, MemberId } from './core/types/common';
import type { UIPharmacyLocation } from './core/types/pharmacies';
import type { ClinicalReviewCase } from './core/types/reviews';

export const PHARMACY_ROUTE_NAMES = {
  PHARMACY: 'Pharmacy',
  PHARMACY_DETAIL: 'PharmacyDetail',
  PHARMACY_PAST_CLAIM_DETAILS: 'PharmacyPastClaimDetails',
  PHARMACY_PAST_CLAIMS: 'PharmacyPastClaims',
  PHARMACY_RX: 'PharmacyRx',
  PHARMACY_PRIME_SSO: 'PharmacyPrimeSso',
  PHARMACY_RX_DETAILS: 'PharmacyRxDetails',
  SSO_WEB_VIEW: 'SsoWebView',
  CLINICAL_REVIEWS: 'ClinicalReviews',
  PHARMACY_RESOURCES: 'PharmacyResources',
  CLINICAL_REVIEW_DETAILS: 'ClinicalReviewDetails',
  CLINICAL_REVIEW_DOCUMENT: 'ClinicalReviewDocument',
  CLINICAL_REVIEW_INFO_MODAL: 'ClinicalReviewInfoModal',
  COVERAGE_DETAIL: 'CoverageDetail',
  DRUG_PHARMACY_SEARCH: 'DrugPharmacySearch',
  DRUG_DETAILS: 'DrugDetails',
  DRUG_COVERAGE_REQUIREMENTS: 'DrugCoverageRequirements',
  COMPARE_PRICES: 'ComparePrices',
  HOME_DELIVERY_ORDER_FORM: 'HomeDeliveryOrderForm',
  PRESCRIPTION_FILTERS: 'PrescriptionFilters',
  FILTER_RX_BY_MEMBER: 'FilterRxByMember',
  FILTER_RX_BY_PRESCRIBER: 'FilterRxByPrescriber',
  DRUG_ALTERNATIVES: 'DrugAlternatives',
  PHARMACY_REMINDERS: 'PharmacyReminders',
  COVERAGE_TERMS: 'CoverageTerms',
  SAVINGS_OPPORTUNITIES: 'SavingsOpportunities',
} as const;

/** What the opener of a prescription already knows about it. */
export interface MedicationInfo {
  drugName?: string;
  member?: string;
  pharmacyNpi?: string;
  nationalDrugCode?: string;
}

export type PharmacyRoutes = {
  Pharmacy: undefined;
  PharmacyDetail: { location?: UIPharmacyLocation; pharmacyId?: string } | undefined;
  /** A reversed claim has the same number as the fill, so the list also passes the claim itself. */
  PharmacyPastClaimDetails: { id?: string; claim?: PastPharmacyClaim };
  PharmacyPastClaims: { rxHistoryUrl: string };
  PharmacyRx: undefined;
  PharmacyPrimeSso: undefined;
  PharmacyRxDetails: {
    medicationInfo: MedicationInfo;
    urls: { drugInfo?: Link; medicationDetails?: Link };
    tab?: 'fill-info' | 'drug-info';
  };
  ClinicalReviews: undefined;
  PharmacyResources: undefined;
  ClinicalReviewDetails: { review: ClinicalReviewCase };
  ClinicalReviewDocument: { documentId: string };
  ClinicalReviewInfoModal: undefined;
  DrugPharmacySearch:
    | {
        reset?: boolean;
        searchMode?: PharmacySearchMode;
        pharmacyListTab?: PharmacyListTab;
        disablePharmacySearchBackHandler?: boolean;
        showBackButton?: boolean;
        /** Opens with the focus in the drug field. */
        autoFocus?: boolean;
      }
    | undefined;
  DrugDetails: undefined;
  DrugCoverageRequirements: undefined;
  ComparePrices: { initialPharmacyListTab?: PharmacyListTab } | undefined;
  HomeDeliveryOrderForm: { isPharmacySearch?: boolean } | undefined;
  PrescriptionFilters: undefined;
  FilterRxByMember: undefined;
  FilterRxByPrescriber: undefined;
  DrugAlternatives: { tab?: 'generic' | 'therapeutic' } | undefined;
  PharmacyReminders: undefined;
  SavingsOpportunities: {
    rxssCategory: 'recommendations' | 'opportunities';
    medicationInfo?: MedicationInfo & { mid?: MemberId };
    dosageForm?: string;
    dosageAmount?: string;
  };
};

declare module '@core/navigation/routes' {
  interface RegisteredRoutes extends PharmacyRoutes {
    PharmacyDashboard: Nested<PharmacyRoutes>;
  }
}
