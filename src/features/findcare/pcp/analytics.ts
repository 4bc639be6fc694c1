import { ANALYTICS_TYPES } from '@core/analytics/analyticsTables';
import { trackProviderSearchEvent } from '@core/analytics/searchEvents';
import { trackEvent } from '@core/analytics/trackEvent';
import { formatDateFromFormatToFormat } from '@core/utils/dates';

import type { ProviderSearchRequest } from './apiTypes';
import type { ProviderType } from './types';

const chosenKind = (providerType: ProviderType) => (providerType.includes('pcp') ? 'pcp' : 'mg');

interface SearchDetails {
  total: number;
  providerType: ProviderType;
  isMapAreaSearch: boolean;
  effectiveDate: string;
}

export function trackProviderSearch(request: ProviderSearchRequest, details: SearchDetails) {
  const { total, providerType, isMapAreaSearch, effectiveDate } = details;
  const criteria = [
    chosenKind(providerType),
    formatDateFromFormatToFormat(effectiveDate, { toFormat: 'yyyyMMdd' }),
    request.identifier !== '',
    ...(request.searchSpecialtyId ? [request.searchSpecialtyId] : []),
    request.sidProvidersValues !== '',
  ];
  trackProviderSearchEvent(request.geoLocation, total, isMapAreaSearch);
  trackEvent({
    type: ANALYTICS_TYPES.SEARCH,
    name: 'Search',
    vars: {
      eVar57: request.geoLocation,
      eVar118: providerType.includes('mg') ? 'mg' : 'pcp',
      eVar119: total,
      eVar147: request.radius,
      eVar148: criteria.join('|'),
    },
  });
}

export const trackProviderSelection = (providerType: ProviderType) =>
  trackEvent({
    type: ANALYTICS_TYPES.SELECT_PROVIDER,
    name: 'Select PCP/MG',
    vars: { eVar148: chosenKind(providerType) },
  });
