import { useCallback, useEffect, useRef, useState } from 'react';

import { useUserResourceLink } from '@core/api/resourceLinks';
import { RESOURCE_NAME } from '@core/store/resourceNames';

import { useIdCardsStore } from './requestStores';
import { selectActiveMember, selectAllIdCards, selectAllMembers, selectAllTabs } from './selectors';

/** Loads the signed-in member's cards on mount, and another member's on request. */
export function useIdCards() {
  const url = useUserResourceLink(RESOURCE_NAME.ID_CARD_INFO) ?? undefined;
  const state = useIdCardsStore();
  const { callApi } = state;
  // Until the first request starts, the store holds the cards of the last visit.
  const [stateOnMount] = useState(state);

  const pickedMemberUrl = useRef<string>(undefined);

  const reload = useCallback(() => {
    pickedMemberUrl.current = undefined;
    void callApi({ url });
  }, [callApi, url]);
  useEffect(reload, [reload]);

  const members = selectAllMembers(state) ?? [];
  const activeMid = selectActiveMember(state);

  return {
    isLoading: state.loading || state === stateOnMount,
    hasError: Boolean(state.error),
    cards: selectAllIdCards(state),
    tabs: selectAllTabs(state),
    members,
    activeMid,
    reload,
    /** Repeats the failed request, so that a parent who picked a child doesn't get their own card. */
    retry: () => void callApi({ url: pickedMemberUrl.current ?? url }),
    loadMember(mid: string) {
      if (mid === activeMid) return;
      const member = members.find((candidate) => candidate.mid === mid);
      pickedMemberUrl.current = member?._links?.['idcard-content']?.href;
      void callApi({ url: pickedMemberUrl.current });
    },
  };
}
