import { createSelector } from '@core/store/createSelector';
import { userMIDSelector } from '@core/store/userSelectors';
import { numberToCurrency } from '@core/utils/numbers';

import { savingsOfMember, setSavingsRecommendationsPriceAndSort } from '../transforms/savings';
import type { MemberId } from '../types/common';

import { cabinetField, fieldsOf, type PharmacyRoot } from './fields';

const opportunitiesField = fieldsOf(({ rxss }) => rxss.rxssOpportunities);

export const rxssOpportunitiesSelector = ({ pharmacy }: PharmacyRoot) => pharmacy.rxss.rxssOpportunities;
export const rxssOpportunitiesDataSelector = opportunitiesField('opportunities');
export const rxssOpportunitiesLoadingSelector = opportunitiesField('loading');
export const rxssOpportunitiesErrorSelector = opportunitiesField('error');

/** What each member can save, by product id. One that saves nothing, or an unknown amount, is left out. */
export const opportunitiesSavingsSelector = createSelector([rxssOpportunitiesDataSelector], (records) => {
  const byProduct: Partial<Record<string, { mid: MemberId; memberSavings: string }[]>> = {};
  for (const { mid, opportunities = [] } of records) {
    for (const { claim, memberSavings = 0 } of opportunities) {
      if (claim.productId === undefined || memberSavings <= 0) continue;
      (byProduct[claim.productId] ??= []).push({ mid, memberSavings: numberToCurrency(memberSavings) });
    }
  }
  return byProduct;
});

export const productLookUpIdSelector = cabinetField('medicineCabinetId');

/** Product ids by National Drug Code. */
export const productIdMapSelector = createSelector(
  [productLookUpIdSelector],
  (products): Partial<Record<string, string>> =>
    Object.fromEntries(products.flatMap(({ ndc, productId }) => (ndc ? [[ndc, productId]] : []))),
);

export const rxssSavingsDataSelector = ({ pharmacy }: PharmacyRoot) => pharmacy.rxss.rxssSavings.savings;

export const savingsBannerDataSelector = createSelector(
  [rxssSavingsDataSelector, userMIDSelector],
  (summaries, mid) => {
    const summary = summaries?.find((candidate) => String(candidate.mid) === String(mid));
    if (!summary) return undefined;
    const { totalMemberSavings, showSavings } = summary;
    return {
      totalMemberSavings: numberToCurrency(totalMemberSavings ?? 0),
      showSavings: showSavings && totalMemberSavings !== undefined,
    };
  },
);

const recommendationsField = fieldsOf(({ rxss }) => rxss.rxssRecommendations);

/** The drug that the recommendations were requested for. */
export const rxssRecommendationsNdcSelector = recommendationsField('ndc');
export const rxssRecommendationsLoadingSelector = recommendationsField('loading');
export const rxssRecommendationsErrorSelector = recommendationsField('error');

const memberRecommendationsSelector = createSelector(
  [recommendationsField('recommendations'), userMIDSelector],
  savingsOfMember,
);

/** Whether the service suggested anything, even without a price. */
export const hasRecommendationsSelector = (state: Parameters<typeof memberRecommendationsSelector>[0]) => {
  const { suggestions = [], priceOptions = [] } = memberRecommendationsSelector(state) ?? {};
  return suggestions.length + priceOptions.length > 0;
};

export const rxssSavingsRecommendationsSelector = createSelector([memberRecommendationsSelector], (record) =>
  setSavingsRecommendationsPriceAndSort(record?.suggestions ?? [], record?.priceOptions),
);
