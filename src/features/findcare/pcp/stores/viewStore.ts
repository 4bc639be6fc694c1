import { trackErrorEvent } from '@core/analytics/analytics';
import { getAPIResponseData } from '@core/api/httpClient';
import { isRecord, isSameId, textOrEmpty, type ServerId } from '@core/api/normalize';
import { getError, type ApiOutcome } from '@core/api/requestStore';
import { createPlanGuard } from '@core/session/generations';
import { createMemberStore } from '@core/session/memberStore';

import type { PcpLinks, PcpLinksResponse, PcpMember, PcpViewResponse } from '../apiTypes';
import { getSelectedMember, membersWithProviders, normalizeView } from '../members';

export interface ViewPrimaryCareProvidersState extends ApiOutcome<PcpViewResponse> {
  links: PcpLinks;
  /** Whose providers the view shows. A change names its member in the params of its screens. */
  currentMember: PcpMember | null;
  /** The members whose change was accepted, but whose new provider may be missing from `data`. */
  changedMids: readonly ServerId[];
  /** A change was sent. It can take hours to appear in `data`, so each visit loads that again. */
  wasChangeSent: boolean;
}

interface Actions {
  /** Loads the family's providers, unless they are loading, or loaded and unchanged. */
  callViewPCP: (request: { url: string }) => Promise<void>;
  /** Reloads in the background after a change. Without a usable response, the next `callViewPCP` tries again. */
  reloadViewPCP: (changedMid?: ServerId) => Promise<void>;
  setCurrentMember: (member: PcpMember | null) => void;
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
  changedMids: [],
  wasChangeSent: false,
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

/** Only the latest load counts. */
let latestLoad = 0;

export const useViewPrimaryCareProvidersStore = createMemberStore<ViewPrimaryCareProvidersState & Actions>(
  (set, get) => ({
    ...initialState,
    async callViewPCP({ url }) {
      if (get().wasChangeSent) return get().reloadViewPCP();
      if (!url || get().loading || get().data) return;
      const load = ++latestLoad;
      const isSamePlan = createPlanGuard();
      set({ ...initialState, loading: true });
      const outcome = await loadView(url);
      if (load === latestLoad) set({ ...initialState, ...(isSamePlan() && outcome) });
    },
    async reloadViewPCP(changedMid) {
      const load = ++latestLoad;
      const isSamePlan = createPlanGuard();
      set({ wasChangeSent: true });
      if (changedMid !== undefined) set({ changedMids: [...get().changedMids, changedMid] });
      try {
        const data = await loadProviders(get().links);
        const found = membersWithProviders(data);
        // After a change there is at least one provider, so an empty response is not up to date yet.
        if (load !== latestLoad || !isSamePlan() || found.length === 0) return;
        // Without the chosen member, the screens would lose their name and return to somebody else's providers.
        const { currentMember } = get();
        if (currentMember && !getSelectedMember(selectAllPcpMembers({ data }), currentMember.mid)) return;
        const isMissing = (mid: ServerId) => !found.some((member) => isSameId(member.mid, mid));
        set({ data, changedMids: get().changedMids.filter(isMissing) });
      } catch (failure) {
        trackErrorEvent(failure);
      }
    },
    setCurrentMember: (currentMember) => set({ currentMember }),
  }),
);

export const usePcpMember = (mid: ServerId) =>
  useViewPrimaryCareProvidersStore((state) => getSelectedMember(selectAllPcpMembers(state), mid));

type State = ViewPrimaryCareProvidersState;
const none: never[] = [];

export const selectAllPcpMembers = ({ data }: Pick<State, 'data'>) => data?.providers?.[0]?.members ?? none;
export const selectCurrentPcpMember = (state: State) => state.currentMember;
export const selectCurrentPcpMemberMid = (state: State) => state.currentMember?.mid ?? '';
export const selectPcpsOfCurrentMember = (state: State) => state.currentMember?.primaryCareProvider ?? none;
export const selectIsCurrentMemberChanged = ({ changedMids, currentMember }: State) =>
  changedMids.some((mid) => isSameId(mid, currentMember?.mid));
export const selectMedicalGroupsOfCurrentMember = (state: State) => state.currentMember?.medicalGroup ?? none;
