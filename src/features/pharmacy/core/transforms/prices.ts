import { numberToCurrency } from '@core/utils/numbers';

import { NOT_AVAILABLE } from '../constants';
import type {
  DrugPriceDetailResponse,
  FavoritePriceParams,
  LocatedPharmacyPrice,
  PharmacyPrice,
  UIComparePriceDrugSummary,
} from '../types/drugs';
import type { PriceLocationMap } from '../types/pharmacies';

import { formatNationalDrugCode } from './drugCodes';

type Response = DrugPriceDetailResponse | null | undefined;

export const formatPrice = (amount?: number): string =>
  amount === undefined ? NOT_AVAILABLE : numberToCurrency(amount);

export const pharmacyPricesOf = (response: Response): PharmacyPrice[] | undefined =>
  response?.pharmacyDrugPrices.at(0)?.pharmacies;

export type DrugOrder = Pick<FavoritePriceParams, 'ndc' | 'qty'>;

/** Whether two requests ask for the same price. Without a quantity, the server prices the recommended one. */
export const isSameOrder = (a: DrugOrder, b: DrugOrder, recommendedQuantity?: number): boolean =>
  formatNationalDrugCode(a.ndc) === formatNationalDrugCode(b.ndc) &&
  (a.qty ?? recommendedQuantity) === (b.qty ?? recommendedQuantity);

/** Mail order has a price but no place. */
export const isLocated = (price: PharmacyPrice): price is LocatedPharmacyPrice => Boolean(price.fhirPharmacy);

/**
 * Adds a page of prices to those of the earlier pages. The response for 90 days may leave out pharmacies, so a price for
 * 90 days can come pages before the one for 30 days.
 */
export function getPriceLocationMap(
  days30: readonly LocatedPharmacyPrice[],
  days90: readonly LocatedPharmacyPrice[],
  earlier?: PriceLocationMap | null,
): PriceLocationMap {
  const npiOf = (price: LocatedPharmacyPrice) => price.pharmacyNPI ?? price.fhirPharmacy.pharmacyId;
  const prices: PriceLocationMap = { ...earlier };
  for (const price of days90)
    prices[npiOf(price)] = { ...prices[npiOf(price)], days90Price: formatPrice(price.yourTotalPay) };
  for (const price of days30)
    prices[npiOf(price)] = {
      days90Price: NOT_AVAILABLE,
      ...prices[npiOf(price)],
      days30Price: formatPrice(price.yourTotalPay),
    };
  return prices;
}

export function getMailOrderPriceFromDetailResponse(response: Response): string {
  const amount = pharmacyPricesOf(response)?.find(({ claimType }) => claimType === 'mailorder')?.yourTotalPay;
  return amount ? numberToCurrency(amount) : '';
}

export function getUIComparePriceDrugSummaryFromDetailResponse(
  response: Response,
  { quantity }: { quantity?: number } = {},
): UIComparePriceDrugSummary | null {
  const drug = response?.pharmacyDrugPrices.at(0);
  if (!drug) return null;
  const { drugName, brandDrugName, genericDrugName, quantityLimit, specialtyDrug, stepTherapy } = drug;
  return {
    drugName,
    brandDrugName,
    genericDrugName,
    isCovered: drug.covered,
    quantity30Day: quantity ?? drug.recommended30DayQty,
    quantityLimit,
    priorAuth: drug.priorauth,
    specialtyDrug,
    stepTherapy,
  };
}
