import { create } from 'zustand';

import { trackErrorEvent } from '@core/analytics/analytics';
import { getAPIResponseData } from '@core/api/httpClient';
import { isRecord, textOrEmpty } from '@core/api/normalize';
import { getError, type ApiOutcome } from '@core/api/requestStore';
import { createPlanGuard } from '@core/session/generations';
import { registerMemberData } from '@core/session/memberData';

import type { PcpLinks, PcpLinksResponse, PcpMember, PcpViewResponse } from '../apiTypes';
import { hasProviders, normalizeView } from '../members';

export interface ViewPrimaryCareProvidersState extends ApiOutcome<PcpViewResponse> {
  links: PcpLinks;
  /** Whose providers are shown, searched for and changed. */
  currentMember: PcpMember | null;
  /** A change was accepted after `data` was loaded. */
  isStale: boolean;
}

interface Actions {
  /** Loads the family's providers, unless they are up to date or loading. */
  callViewPCP: (request: { url: string }) => Promise<void>;
  /** Reloads in the background after a change. Without a usable response, the next `callViewPCP` tries again. */
  reloadViewPCP: () => Promise<void>;
  setCurrentMember: (member: PcpMember | null) => void;
  reset: () => void;
}

const linksOf = (links: PcpLinksResponse['_links']): PcpLinks => ({
  primaryCareProviderV2Url: textOrEmpty(links?.primaryCareProviderV2Url?.href),
  searchPCPUrl: textOrEmpty(links?.searchPCPUrl?.href),
  updatePCPUrl: textOrEmpty(links?.updatePCPUrl?.href),
  memberContactPreferencesUrl: textOrEmpty(links?.memberContactPreferencesUrl?.href),
});

const initialState: ViewPrimaryCareProvidersState = {
  data: null,
  loading: false,
  error: null,
  links: linksOf({}),
  currentMember: null,
  isStale: false,
};

async function loadProviders({ primaryCareProviderV2Url: url }: PcpLinks) {
  if (!url) throw new Error('The link to the providers is missing.');
  const view = await getAPIResponseData<PcpViewResponse>({ url });
  if (!isRecord(view)) throw new Error('The response has no providers.');
  return normalizeView(view);
}

async function loadView(url: string): Promise<Partial<ViewPrimaryCareProvidersState>> {
  try {
    const links = linksOf((await getAPIResponseData<PcpLinksResponse | null>({ url }))?._links);
    return { links, data: await loadProviders(links) };
  } catch (failure) {
    trackErrorEvent(failure);
    return { error: getError(failure) };
  }
}

/** A reset raises this too, so that a late response is dropped. */
let latestLoad = 0;

export const useViewPrimaryCareProvidersStore = create<ViewPrimaryCareProvidersState & Actions>()(
  (set, get) => ({
    ...initialState,
    async callViewPCP({ url }) {
      if (get().isStale) return get().reloadViewPCP();
      if (!url || get().loading || get().data) return;
      const load = ++latestLoad;
      const isSamePlan = createPlanGuard();
      set({ ...initialState, loading: true });
      const outcome = await loadView(url);
      if (load === latestLoad) set({ ...initialState, ...(isSamePlan() && outcome) });
    },
    async reloadViewPCP() {
      const load = ++latestLoad;
      const isSamePlan = createPlanGuard();
      set({ isStale: true });
      try {
        const data = await loadProviders(get().links);
        // After a change there is at least one provider, so an empty response is not up to date yet.
        if (load === latestLoad && isSamePlan() && hasProviders(data)) set({ data, isStale: false });
      } catch (failure) {
        trackErrorEvent(failure);
      }
    },
    setCurrentMember: (currentMember) => set({ currentMember }),
    reset() {
      latestLoad += 1;
      set(initialState);
    },
  }),
);

registerMemberData(useViewPrimaryCareProvidersStore.getState().reset);

type State = ViewPrimaryCareProvidersState;
const none: never[] = [];

export const selectAllPcpMembers = ({ data }: State) => data?.providers?.[0]?.members ?? none;
export const selectCurrentPcpMember = (state: State) => state.currentMember;
export const selectCurrentPcpMemberMid = (state: State) => state.currentMember?.mid ?? '';
export const selectPcpsOfCurrentMember = (state: State) => state.currentMember?.primaryCareProvider ?? none;
export const selectMedicalGroupsOfCurrentMember = (state: State) => state.currentMember?.medicalGroup ?? none;
