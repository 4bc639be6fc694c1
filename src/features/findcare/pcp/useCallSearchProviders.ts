import type { ServerId } from '@core/api/normalize';
import { safeParseInt } from '@core/utils/numbers';
import { i18n } from '@resources/i18n';

import type { ProviderSearchRequest } from './apiTypes';
import { useProviderMapStore } from './stores/mapStore';
import { selectProviderSearchRequest, useSearchPrimaryCareProvidersStore } from './stores/searchStore';
import { useViewPrimaryCareProvidersStore } from './stores/viewStore';

export interface SearchCriteria {
  /** The member whose provider is being changed. */
  mid: ServerId;
  acceptingNewPatients?: boolean;
  date?: string;
  radius?: string;
  /** Latitude and longitude; a ZIP code takes precedence. */
  location?: string;
  zipCode?: string;
  groupName?: string;
  groupNumber?: string;
  /** Searches providers rather than medical groups. */
  isPCPSearch?: boolean;
  providerName?: string;
  specialty?: string;
}

const flag = (isOn: boolean) => (isOn ? 'Y' : '');

export const parsePage = (page: string) => safeParseInt(page, { invalidResult: 1 });

const lastRequest = () => selectProviderSearchRequest(useSearchPrimaryCareProvidersStore.getState()).data;

const fieldsOf = ({ acceptingNewPatients = true, isPCPSearch = false, ...criteria }: SearchCriteria) => ({
  mid: criteria.mid,
  contractAcceptingNewPatients: flag(acceptingNewPatients),
  fulltext: criteria.providerName?.trim() || criteria.groupName?.trim() || '*',
  identifier: criteria.groupNumber?.trim() ?? '',
  isPcp: flag(isPCPSearch),
  radius: criteria.radius ?? '',
  searchSpecialtyId: criteria.specialty ?? '',
  sidProvidersValues: flag(!isPCPSearch),
});

/** Starts searches; their outcome arrives in the search store. A next page or a map area repeats the last criteria. */
export function useCallSearchProviders(criteria?: SearchCriteria) {
  function runProvidersSearch(page = 1, location = criteria?.location, { isMapAreaSearch = false } = {}) {
    const { searchPCPUrl } = useViewPrimaryCareProvidersStore.getState().links;
    const search = useSearchPrimaryCareProvidersStore.getState();
    const map = useProviderMapStore.getState();
    const isNewSearch = page === 1 && !isMapAreaSearch;
    const last = lastRequest();
    const data: ProviderSearchRequest = {
      ...last,
      ...(isNewSearch && criteria && fieldsOf(criteria)),
      geoLocation: (isNewSearch && criteria?.zipCode) || location || last.geoLocation,
      locale: i18n.language,
      page: String(page),
      sort: 'has_sntx desc, distance asc, relevancy desc',
    };

    if (page === 1) map.setIsMapAreaSearch(isMapAreaSearch);
    map.updateLoadMorePending(page > 1);
    if (isNewSearch) search.setEffectiveDate(criteria?.date ?? '');
    void search.callSearchProviders({ method: 'POST', url: searchPCPUrl, data });
  }

  return {
    runProvidersSearch,
    loadMoreProviderSearchResults: () => runProvidersSearch(parsePage(lastRequest().page) + 1),
  };
}
