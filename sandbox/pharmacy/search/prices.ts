import { roundToCents } from '../../format.ts';
import type { Language } from '../../language.ts';
import { noise } from '../../places.ts';
import { copayOf } from '../records/records.ts';

import { brandOf, type Drug } from './drugs.ts';
import { monographOf } from './monograph.ts';
import { homePharmacies, isOdd, pharmacyRecord, type Pharmacy } from './pharmacies.ts';

export interface Order {
  drug: Drug;
  /** Per 30 days, also for a 90-day supply. */
  quantity: number;
  days: 30 | 90;
}

/** The members' own pharmacies charge the plan's standard price, which is also on their claims. */
const retailMarkup = ({ npi }: Pharmacy, { product }: Drug) =>
  homePharmacies.slice(0, 2).some((own) => own.npi === npi) ? 1 : 0.7 + 0.7 * noise(npi, product);

/** Compares the closest pharmacies with the standard price. */
export const cheapestShare = (drug: Drug) =>
  Math.min(...homePharmacies.map((pharmacy) => retailMarkup(pharmacy, drug)));

/** What 90 days cost at a pharmacy, in months. */
const monthsPaidFor90Days = 2.7;

/** The share of the standard price that home delivery costs. */
export const homeDeliveryShare = 0.75;

function costsOf({ drug, quantity }: Order, factor: number, isFree = false) {
  const share = (factor * quantity) / drug.recommended30DayQty;
  const totalCost = roundToCents(drug.price * share);
  const yourTotalPay = isFree ? 0 : roundToCents(copayOf(drug) * share);
  return { totalCost, yourTotalPay, planPaid: roundToCents(totalCost - yourTotalPay) };
}

const unpriced = { totalCost: null, yourTotalPay: null, planPaid: null };

export function retailPrice(order: Order, pharmacy: Pharmacy, now: Date) {
  const { drug, days } = order;
  const hasPrice =
    !drug.specialty && !isOdd(pharmacy, `no price for ${days} days`, days === 90 ? 0.12 : 0.06);
  // One chain hands out the cheapest generics for free.
  const isFree = pharmacy.name === 'Harvest Foods Pharmacy' && drug.tier === 1 && drug.price < 15;
  const factor = retailMarkup(pharmacy, drug) * (days === 90 ? monthsPaidFor90Days : 1);
  return {
    claimType: 'retail',
    pharmacyNPI: pharmacy.npi,
    fhirPharmacy: pharmacyRecord(pharmacy, now),
    ...(hasPrice ? costsOf(order, factor, isFree) : unpriced),
  };
}

/** Mail order has no location, and always quotes 90 days. */
export const mailOrderPrice = (order: Order) => ({
  claimType: 'mailorder',
  pharmacyNPI: '1999000014',
  ...(order.drug.specialty ? unpriced : costsOf(order, 3 * homeDeliveryShare)),
});

export const drugPriceEntry = (drug: Drug, language: Language) => ({
  drugCode: drug.ndc,
  drugName: drug.name,
  brandDrugName: brandOf(drug) ?? null,
  genericDrugName: drug.generic ?? null,
  covered: !drug.notCovered,
  drugList: drug.tier ? 'On Drug List' : 'Not on Drug List',
  quantityLimit: drug.quantityLimit ?? false,
  priorauth: drug.priorauth ?? false,
  stepTherapy: drug.stepTherapy ?? false,
  specialtyDrug: drug.specialty ?? false,
  recommended30DayQty: drug.recommended30DayQty,
  monographDetails: monographOf(drug, language),
});
