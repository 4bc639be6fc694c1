import { createSelector } from '@core/store/createSelector';

import { isLocated } from '../transforms/prices';
import type { GroupedDrugAlternatives } from '../types/drugs';

import { cabinetField, fieldsOf, type PharmacyRoot } from './fields';

export const searchScreenModeSelector = ({ pharmacy }: PharmacyRoot) => pharmacy.searchScreen.searchMode;

const searchField = fieldsOf(({ searchScreen }) => searchScreen.drugSearch);

export const drugSearchResultsSelector = searchField('results');
export const drugSearchErrorSelector = searchField('error');
export const drugSearchRecentSearchesSelector = searchField('recentSearches');
export const drugSearchSelectionSelector = searchField('selection');
export const drugSearchPhraseSelector = searchField('searchPhrase');
export const drugSearchLocationSelector = searchField('location');
export const isUsingCurrentLocationSelector = searchField('isUsingCurrentLocation');
export const previouslyViewedNdcsSelector = searchField('previouslyViewedNdcs');
export const latestViewedNdcSelector = (state: PharmacyRoot) => previouslyViewedNdcsSelector(state).at(-1);

const detailsField = fieldsOf(({ searchScreen }) => searchScreen.drugSearch.details);

export const drugDetailsSelector = detailsField('supply30Day');
export const drugDetails30DayResponseSelector = detailsField('supply30DayResponse');
export const drugDetailsLoadingSelector = detailsField('supply30DayLoading');
export const drugDetails30DayErrorSelector = detailsField('supply30DayError');
export const drugDetails90DaySelector = detailsField('supply90Day');
export const drugDetails90DayResponseSelector = detailsField('supply90DayResponse');
export const drugDetails90DayLoadingSelector = detailsField('supply90DayLoading');
export const drugDetails9DayErrorSelector = detailsField('supply90DayError');
export const drugDetailsRequestedQuantitySelector = detailsField('requestedQuantity');

export const drugDetailsErrorOrLoadingSelector = (state: PharmacyRoot) =>
  drugDetailsLoadingSelector(state) ||
  drugDetails90DayLoadingSelector(state) ||
  drugDetails30DayErrorSelector(state) ||
  drugDetails9DayErrorSelector(state);

export const drugAlternativesLoadingSelector = cabinetField('drugAlternativesLoading');
export const drugAlternativesErrorSelector = cabinetField('drugAlternativesError');

/** Objects list integer keys first and in ascending order, which is the order of the tiers on screen. */
export const drugAlternativesSelector = createSelector([cabinetField('drugAlternatives')], (response) => {
  const groups: GroupedDrugAlternatives = {};
  for (const drug of response?.drugsInNetwork.flatMap(({ drugs }) => drugs) ?? []) {
    const tiers = (groups[drug.alternativeType.toLowerCase()] ??= {});
    const tier = drug.formulary?.formularyTier;
    (tiers[tier ? parseInt(tier, 10) : 'None'] ??= []).push({
      ndc: drug.identifiers?.ndc ?? null,
      name: drug.displayName,
      coverage: true,
      requirements: Boolean(drug.utilizationManagementApplies),
    });
  }
  return groups;
});

const maxRecommendationPharmacies = 5;

/** The pharmacies and the quantity that savings recommendations are requested for. */
export const rxssRecommendationsDrugDetailSelector = createSelector(
  [drugDetailsSelector],
  (drug) =>
    drug && {
      ncpdp: drug.pharmacies
        .filter(isLocated)
        .slice(0, maxRecommendationPharmacies)
        .flatMap(({ fhirPharmacy }) => fhirPharmacy.ncpdp ?? [])
        .join(','),
      quantity: drug.recommended30DayQty,
    },
);
