import { fieldsOf, type PharmacyRoot } from './fields';

const requestField = fieldsOf(({ api }) => api.pharmacyLocations);

export const pharmacyLocationsResponseSelector = requestField('rawResponse');
export const pharmacySearchLastParamsSelector = requestField('searchParams');

const searchField = fieldsOf(({ searchScreen }) => searchScreen.pharmacySearch);

export const pharmacySearchErrorSelector = searchField('error');
export const pharmacySearchIsMapBusySelector = searchField('isMapBusy');
export const pharmacySearchIsCompleteSelector = searchField('isSearchComplete');
export const pharmacySearchIsRunningSelector = searchField('isSearchRunning');
export const pharmacySearchUsingMapLocationSelector = searchField('isUsingMapLocation');
export const pharmacySearchPhraseSelector = searchField('searchPhrase');
export const pharmacySearchLastSearchSelector = searchField('lastSearch');
export const pharmacySearchMapLocationSelector = searchField('mapLocation');
export const pharmacySearchShowCurrentLocationSelector = searchField('showCurrentLocation');
export const pharmacySearchResultsSelector = searchField('results');
export const pharmacySearchTotalResultCountSelector = searchField('totalResultCount');

export const pharmacySearchHasResultsSelector = (state: PharmacyRoot) =>
  pharmacySearchResultsSelector(state).length > 0;

export const pharmacySearchShowingResultsSelector = (state: PharmacyRoot) =>
  !pharmacySearchIsRunningSelector(state) &&
  pharmacySearchIsCompleteSelector(state) &&
  pharmacySearchHasResultsSelector(state);

const detailField = fieldsOf(({ pharmacyDetailScreen }) => pharmacyDetailScreen);

export const pharmacyDetailErrorSelector = detailField('error');
export const pharmacyDetailIsReadySelector = detailField('isReady');
export const pharmacyDetailLocationSelector = detailField('location');
