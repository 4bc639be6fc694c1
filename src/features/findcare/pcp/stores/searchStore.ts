import { trackErrorEvent } from '@core/analytics/analytics';
import { getAPIResponseData } from '@core/api/httpClient';
import { getError, type ApiOutcome } from '@core/api/requestStore';
import { createPlanGuard } from '@core/session/generations';
import { createMemberStore } from '@core/session/memberStore';
import { safeParseInt } from '@core/utils/numbers';
import { i18n } from '@resources/i18n';
import { retractToast, showToast } from '@ui/components/showToast';

import { trackProviderSearch } from '../analytics';
import type { ProviderSearchRequest, ProviderSearchResponse } from '../apiTypes';
import { appendProviderLocationResults, getUIProvidersSearchResults } from '../searchResults';
import type { ProviderLocation } from '../types';

import { useProviderMapStore } from './mapStore';

interface SearchRequestConfig {
  method: 'POST';
  url: string;
  data: ProviderSearchRequest;
}

interface State extends ApiOutcome<ProviderSearchResponse> {
  /** The day on which the new provider takes effect, in `CALENDAR_PICKER_DATE_FORMAT`. */
  effectiveDate: string;
  lastAttemptedRequestConfig: SearchRequestConfig | null;
  /** All pages so far. */
  locations: ProviderLocation[];
  /** The last request that succeeded. */
  searchRequest: SearchRequestConfig;
  /** According to the first page. */
  totalPages: number | string;
}

interface Actions {
  callSearchProviders: (request: SearchRequestConfig) => Promise<void>;
  retryLastProviderSearchRequest: () => void;
  setEffectiveDate: (date: string) => void;
}

export const initialProviderSearchState: State = {
  data: null,
  loading: false,
  error: null,
  effectiveDate: '',
  lastAttemptedRequestConfig: null,
  locations: [],
  searchRequest: {
    method: 'POST',
    url: '',
    data: {
      contractAcceptingNewPatients: '',
      fulltext: '*',
      geoLocation: '',
      identifier: '',
      isPcp: '',
      locale: '',
      limit: '20',
      mid: '',
      page: '1',
      radius: '',
      searchSpecialtyId: '',
      sidProvidersValues: '',
      sort: 'has_sntx: desc, distance: asc, relevancy: desc',
    },
  },
  totalPages: '',
};

const emptyAreaText = () => i18n.t('components.toast.info.noSearchAreaResults');

/** What a response changes in the state. */
function receive(
  state: State,
  searchRequest: SearchRequestConfig,
  data: ProviderSearchResponse,
): Partial<State> {
  if (!data?._meta?.pages || !data._meta.counts) throw new Error('The search response has no totals.');
  const { providerType, isMapAreaSearch } = useProviderMapStore.getState();
  const { effectiveDate } = state;
  const page = getUIProvidersSearchResults(data.providers, providerType);
  const total = data._meta.counts.total ?? 0;
  trackProviderSearch(searchRequest.data, { total, providerType, isMapAreaSearch, effectiveDate });

  if (searchRequest.data.page !== '1') {
    const isUsable = Array.isArray(data.providers) && Number(state.totalPages) > 1;
    return isUsable
      ? { data, searchRequest, locations: appendProviderLocationResults(state.locations, page) }
      : {};
  }
  if (page.length === 0 && isMapAreaSearch) {
    showToast({ type: 'info', text2: emptyAreaText(), autoHide: true, topOffset: 120 });
  }
  return { data, searchRequest, locations: page, totalPages: data._meta.pages.total ?? '' };
}

export const useSearchPrimaryCareProvidersStore = createMemberStore<State & Actions>((set, get) => ({
  ...initialProviderSearchState,

  async callSearchProviders(config) {
    if (!config.url) return;
    // A copy, because a retry passes the same object again.
    const request = { ...config };
    const isSamePlan = createPlanGuard();
    const isLatest = () => get().lastAttemptedRequestConfig === request;
    set({ lastAttemptedRequestConfig: request, loading: true, error: null });
    retractToast(emptyAreaText());
    let outcome: Partial<State> = {};
    try {
      const data = await getAPIResponseData<ProviderSearchResponse>(request);
      if (isLatest() && isSamePlan()) outcome = receive(get(), request, data);
    } catch (failure) {
      trackErrorEvent(failure);
      if (isLatest() && isSamePlan()) outcome = { error: getError(failure) };
    }
    if (!isLatest()) return;
    set({ ...outcome, loading: false });
    useProviderMapStore.getState().updateLoadMorePending(false);
  },

  retryLastProviderSearchRequest() {
    const { lastAttemptedRequestConfig, callSearchProviders } = get();
    if (lastAttemptedRequestConfig) void callSearchProviders(lastAttemptedRequestConfig);
  },

  setEffectiveDate: (effectiveDate) => set({ effectiveDate }),
}));

export const selectProviderLocations = (state: State) => state.locations;
export const selectProviderSearchRequest = (state: State) => state.searchRequest;
export const selectNewProviderEffectiveDate = (state: State) => state.effectiveDate;
export const selectTotalProviderResultsPages = ({ data }: State) =>
  safeParseInt(data?._meta?.pages?.total, { invalidResult: 1 });
