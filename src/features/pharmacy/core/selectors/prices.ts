import { createSelector } from '@core/store/createSelector';

import { isLocated, pharmacyPricesOf } from '../transforms/prices';
import type { DrugPriceDetailResponse } from '../types/drugs';

import { fieldsOf, type PharmacyRoot } from './fields';

export const drugPriceDetailAPISelector = ({ pharmacy }: PharmacyRoot) => pharmacy.api.drugPriceDetail;
export const drugPriceDetailsDays30Selector = (state: PharmacyRoot) =>
  drugPriceDetailAPISelector(state).days30;
export const drugPriceDetailsDays90Selector = (state: PharmacyRoot) =>
  drugPriceDetailAPISelector(state).days90;

const days30Field = fieldsOf(({ api }) => api.drugPriceDetail.days30);
const days90Field = fieldsOf(({ api }) => api.drugPriceDetail.days90);

export const drugPriceDetailDays30ParamsSelector = days30Field('params');
export const drugPriceDetail30DayResponseSelector = days30Field('rawResponse');
export const drugPriceDetail90DayResponseSelector = days90Field('rawResponse');

const locatedPrices = (response: DrugPriceDetailResponse | null) =>
  pharmacyPricesOf(response)?.filter(isLocated);

export const drugPriceDetail30DayPharmaciesSelector = createSelector(
  [drugPriceDetail30DayResponseSelector],
  locatedPrices,
);
export const drugPriceDetail90DayPharmaciesSelector = createSelector(
  [drugPriceDetail90DayResponseSelector],
  locatedPrices,
);

const comparisonField = fieldsOf(({ comparePriceSearchScreen }) => comparePriceSearchScreen);

export const comparePricesReuseDrugSearchDataSelector = comparisonField('reuseDrugSearch');
export const comparePricesDrugCodeSelector = comparisonField('drugCode');
export const comparePricesQuantitySelector = comparisonField('quantity');
export const comparePricesDrugSummarySelector = comparisonField('drugSummary');
export const comparePricesHasErrorSelector = comparisonField('hasError');
export const comparePricesLastSearchSelector = comparisonField('lastSearch');
export const comparePricesPriceLocationMapSelector = comparisonField('priceLocationMap');
export const comparePricesIs90DayPriceSelector = comparisonField('is90DayPrice');
export const comaprePricesIsFavoritePharmacySearchSelector = comparisonField('isFavoritePharmacySearch');
export const comparePricesLastParamsSelector = drugPriceDetailDays30ParamsSelector;
export const comparePriceMailOrderEstimatedPriceSelector = ({ pharmacy }: PharmacyRoot) =>
  pharmacy.comparePriceSearchScreen.homeDelivery.mailOrder.estimatedPrice;
