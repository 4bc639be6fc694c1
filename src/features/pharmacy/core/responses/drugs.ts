import { numberOf, textOf, textOrEmpty } from '@core/api/normalize';
import { flag, links, listOf, mapOf, record, recordResponse } from '@core/api/readers';

import type {
  AlternativeDrug,
  DrugAlternativesResponse,
  DrugPriceDetailResponse,
  DrugPriceEntry,
  DrugSearchResponse,
  DrugSearchResult,
  PharmacyPrice,
} from '../types/drugs';

import { readPharmacy } from './pharmacies';

const searchResult = record<DrugSearchResult>({ name: textOrEmpty, drugCode: textOrEmpty });

export const readDrugSearch = recordResponse(
  record<DrugSearchResponse>({
    results: listOf((value) => {
      const drug = searchResult(value);
      return drug.name && drug.drugCode ? drug : undefined;
    }),
    total: (value) => numberOf(value) ?? 0,
  }),
);

export const monograph = mapOf(record<{ title?: string; data?: string }>({ title: textOf, data: textOf }));

const pharmacyPrice = record<PharmacyPrice>({
  claimType: textOf,
  pharmacyNPI: textOf,
  yourTotalPay: numberOf,
  yourTotalPay90Days: numberOf,
  totalCost: numberOf,
  planPaid: numberOf,
  fhirPharmacy: readPharmacy,
});

const priceEntry = record<DrugPriceEntry>({
  drugCode: textOf,
  drugName: textOf,
  brandDrugName: textOf,
  genericDrugName: textOf,
  covered: flag,
  quantityLimit: flag,
  priorauth: flag,
  stepTherapy: flag,
  specialtyDrug: flag,
  drugList: textOf,
  recommended30DayQty: (value) => numberOf(value) || undefined,
  monographDetails: monograph,
  pharmacies: listOf(pharmacyPrice),
});

const drugPrices = record<DrugPriceDetailResponse>({
  pharmacyDrugPrices: listOf(priceEntry),
  totalPrimePharmacies: numberOf,
  _links: links,
});

export function readDrugPrices(value: unknown): DrugPriceDetailResponse {
  const response = drugPrices(value);
  if (response.pharmacyDrugPrices.length === 0) throw new Error('The response has no price entry.');
  return response;
}

const alternative = record<AlternativeDrug>({
  alternativeType: textOrEmpty,
  displayName: textOf,
  formulary: record<{ formularyTier?: string }>({ formularyTier: textOf }),
  identifiers: record<{ ndc?: string }>({ ndc: textOf }),
  utilizationManagementApplies: flag,
});

export const readDrugAlternatives = recordResponse(
  record<DrugAlternativesResponse>({ drugsInNetwork: listOf(record({ drugs: listOf(alternative) })) }),
);
