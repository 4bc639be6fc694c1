import type { Links } from './common';
import type { LocationSearchParams, PharmacyRecord } from './pharmacies';

export interface DrugSearchResult {
  name: string;
  drugCode: string;
}

export interface DrugSearchResponse {
  results: DrugSearchResult[];
  total: number;
}

/** Keyed by section, such as "coi-os". `data` is Base64-encoded UTF-8. */
export type MonographDetails = Partial<Record<string, { title?: string; data?: string }>>;

export interface PharmacyPrice {
  /** "mailorder" marks the mail-order pharmacy, which has no `fhirPharmacy`. */
  claimType?: string;
  pharmacyNPI?: string;
  yourTotalPay?: number;
  /** Only in the favorite pharmacy's price. */
  yourTotalPay90Days?: number;
  totalCost?: number;
  planPaid?: number;
  fhirPharmacy?: PharmacyRecord;
}

export type LocatedPharmacyPrice = PharmacyPrice & { fhirPharmacy: PharmacyRecord };

export interface DrugPriceEntry {
  drugCode?: string;
  drugName?: string;
  brandDrugName?: string;
  genericDrugName?: string;
  covered?: boolean;
  quantityLimit?: boolean;
  priorauth?: boolean;
  stepTherapy?: boolean;
  specialtyDrug?: boolean;
  /** One of `DRUG_LIST_VALUES`. */
  drugList?: string;
  recommended30DayQty?: number;
  monographDetails?: MonographDetails;
  pharmacies: PharmacyPrice[];
}

export interface DrugPriceDetailResponse {
  /** Only the first entry is used. */
  pharmacyDrugPrices: DrugPriceEntry[];
  totalPrimePharmacies?: number;
  _links: Links<'therapeutic-alternatives'>;
}

export interface DrugDetails extends DrugPriceEntry, Pick<DrugPriceDetailResponse, '_links'> {
  /** Where the prices were looked up. */
  place: LocationSearchParams;
}

export interface PriceRequestParams extends Omit<LocationSearchParams, 'npiCode'> {
  drugCode?: string;
  qty?: number;
  '90DaySupply'?: boolean;
}

export interface FavoritePriceParams {
  ndc: string;
  qty?: number;
  includeExtendedSupply: boolean;
}

export interface UIComparePriceDrugSummary {
  drugName?: string;
  brandDrugName?: string;
  genericDrugName?: string;
  isCovered?: boolean;
  quantity30Day?: number;
  quantityLimit?: boolean;
  priorAuth?: boolean;
  specialtyDrug?: boolean;
  stepTherapy?: boolean;
}

export interface AlternativeDrug {
  alternativeType: string;
  displayName?: string;
  formulary?: { formularyTier?: string };
  identifiers?: { ndc?: string };
  utilizationManagementApplies?: boolean;
}

export interface DrugAlternativesResponse {
  drugsInNetwork: { drugs: AlternativeDrug[] }[];
}

export interface UIDrugAlternative {
  ndc: string | null;
  name?: string;
  coverage: boolean;
  requirements: boolean;
}

/** By lower-case type ("generic", "therapeutic"), then by tier ("1", "2", "None"). */
export type GroupedDrugAlternatives = Partial<Record<string, Record<string, UIDrugAlternative[]>>>;
