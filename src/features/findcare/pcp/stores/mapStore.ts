import { createMemberStore } from '@core/session/memberStore';

import { PROVIDER_TYPE } from '../options';
import type { ProviderType } from '../types';

export const initialProviderMapStoreState = {
  providerType: PROVIDER_TYPE.PCP as ProviderType,
  isLoadMorePending: false,
  /** The running or last search came from "Search This Area". */
  isMapAreaSearch: false,
  isUsingCurrentLocation: false,
};

interface Actions {
  setProviderType: (providerType: ProviderType) => void;
  setIsMapAreaSearch: (isMapAreaSearch: boolean) => void;
  setIsUsingCurrentLocation: (isUsingCurrentLocation: boolean) => void;
  updateLoadMorePending: (isLoadMorePending: boolean) => void;
}

export const useProviderMapStore = createMemberStore<typeof initialProviderMapStoreState & Actions>(
  (set) => ({
    ...initialProviderMapStoreState,
    setProviderType: (providerType) => set({ providerType }),
    setIsMapAreaSearch: (isMapAreaSearch) => set({ isMapAreaSearch }),
    setIsUsingCurrentLocation: (isUsingCurrentLocation) => set({ isUsingCurrentLocation }),
    updateLoadMorePending: (isLoadMorePending) => set({ isLoadMorePending }),
  }),
);
