import { roundToCents } from '../../format.ts';
import type { Language } from '../../language.ts';
import { noise } from '../../places.ts';

import { brandOf, type Drug } from './drugs.ts';
import { monographOf } from './monograph.ts';
import { isOdd, pharmacyRecord, type Pharmacy } from './pharmacies.ts';

export interface Order {
  drug: Drug;
  /** Per 30 days, also for a 90-day supply. */
  quantity: number;
  days: 30 | 90;
}

/** The member's share of the price, by tier. */
const coinsurance: Record<number, number> = { 1: 0.35, 2: 0.3, 3: 0.25 };
const dispensingFee = 2;

function costsOf({ drug, quantity, days }: Order, markup: number, isFree = false) {
  const months = days === 90 ? 2.6 : 1;
  const totalCost = roundToCents(
    dispensingFee + (drug.price * markup * months * quantity) / drug.recommended30DayQty,
  );
  const share = drug.notCovered ? 1 : (coinsurance[drug.tier ?? 0] ?? 0.5);
  const yourTotalPay = isFree ? 0 : roundToCents(totalCost * share);
  return { totalCost, yourTotalPay, planPaid: roundToCents(totalCost - yourTotalPay) };
}

const unpriced = { totalCost: null, yourTotalPay: null, planPaid: null };

export function retailPrice(order: Order, pharmacy: Pharmacy, now: Date) {
  const { drug, days } = order;
  const hasPrice =
    !drug.specialty && !isOdd(pharmacy, `no price for ${days} days`, days === 90 ? 0.12 : 0.06);
  // One chain hands out the cheapest generics for free.
  const isFree = pharmacy.name === 'Harvest Foods Pharmacy' && drug.tier === 1 && drug.price < 15;
  return {
    claimType: 'retail',
    pharmacyNPI: pharmacy.npi,
    fhirPharmacy: pharmacyRecord(pharmacy, now),
    ...(hasPrice ? costsOf(order, 0.7 + 0.7 * noise(pharmacy.npi, drug.product), isFree) : unpriced),
  };
}

/** Mail order has no location, and always quotes 90 days. */
export const mailOrderPrice = (order: Order) => ({
  claimType: 'mailorder',
  pharmacyNPI: '1999000014',
  ...(order.drug.specialty ? unpriced : costsOf({ ...order, days: 90 }, 0.65)),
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
