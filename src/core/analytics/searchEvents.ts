import { ANALYTICS_SEARCH_CATEGORIES, ANALYTICS_SEARCH_TYPES, ANALYTICS_TYPES } from './analyticsTables';
import { trackEvent } from './trackEvent';

const { CITY_STATE, COORDINATES, CURRENT_LOCATION, ZIP_CODE } = ANALYTICS_SEARCH_CATEGORIES;

const trackSearch = (vars: Record<string, unknown>) =>
  trackEvent({ type: ANALYTICS_TYPES.SEARCH, name: 'Search', vars });

export const trackSearchEvent = (term: string, resultCount: number, searchType: string): void =>
  trackSearch({ eVar57: term, eVar118: searchType, eVar119: resultCount });

interface PharmacySearchLocation {
  cityState?: string | null;
  zipCode?: string | null;
  latitude?: number | null;
  longitude?: number | null;
}

interface PharmacySearchOptions {
  showCurrentLocation?: boolean;
  totalResults?: number;
}

function describeLocation(
  location: PharmacySearchLocation,
  isCurrent: boolean,
): [category: string, value: string] {
  const { cityState, zipCode, latitude, longitude } = location;
  if (cityState) return [CITY_STATE, cityState];
  if (zipCode) return [ZIP_CODE, zipCode];
  if (isCurrent) return [CURRENT_LOCATION, `${latitude ?? ''}${longitude ?? ''}`];
  if (longitude && latitude) return [COORDINATES, `${latitude}, ${longitude}`];
  return ['', ''];
}

export function trackPharmacySearchEvent(
  location: PharmacySearchLocation,
  { showCurrentLocation = false, totalResults = 1 }: PharmacySearchOptions = {},
): void {
  const [category, value] = describeLocation(location, showCurrentLocation);
  trackSearch({
    eVar57: value,
    eVar118: ANALYTICS_SEARCH_TYPES.PHARMACY,
    eVar119: totalResults,
    eVar146: category,
  });
}

function categoryOfText(location: string, isMapArea: boolean): string {
  if (!Number.isNaN(Number(location))) return ZIP_CODE;
  if (!location.includes('latitude') || !location.includes('longitude')) return '';
  return isMapArea ? COORDINATES : CURRENT_LOCATION;
}

export const trackProviderSearchEvent = (location: string, resultCount: number, isMapArea: boolean): void =>
  trackSearch({
    eVar57: location,
    eVar118: ANALYTICS_SEARCH_TYPES.PROVIDER,
    eVar119: resultCount,
    eVar146: categoryOfText(location, isMapArea),
  });
