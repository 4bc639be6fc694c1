import { useCallback, useEffect, useState } from 'react';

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

  const reload = useCallback(() => void callApi({ url }), [callApi, url]);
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
    loadMember(mid: string) {
      const member = members.find((candidate) => candidate.mid === mid);
      if (mid !== activeMid) void callApi({ url: member?._links?.['idcard-content']?.href });
    },
  };
}
