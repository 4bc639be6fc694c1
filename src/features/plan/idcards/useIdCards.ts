import { useEffect, useState } from 'react';

import { isSameId } from '@core/api/normalize';
import { useUserResourceLink } from '@core/api/resourceHooks';
import { useAppSelector } from '@core/store/hooks';
import { PLAN_STATUS } from '@core/store/member';
import { RESOURCE_NAME } from '@core/store/resourceNames';
import { selectedPlanSelector, userMIDSelector } from '@core/store/userSelectors';

import { useIdCardsStore } from './requestStores';
import { selectActiveMember, selectAllIdCards, selectAllMembers, selectAllTabs } from './selectors';
import type { IdCardMember } from './types';

/** Loads the signed-in member's cards on mount, and another member's on request. */
export function useIdCards() {
  const url = useUserResourceLink(RESOURCE_NAME.ID_CARD_INFO) ?? undefined;
  const ownMid = useAppSelector(userMIDSelector);
  const isPastPlan = useAppSelector(selectedPlanSelector)?.policyStatus === PLAN_STATUS.PAST;
  const state = useIdCardsStore();
  const { callApi } = state;
  // Until the first request starts, the store holds the cards of the last visit.
  const [stateOnMount] = useState(state);
  const [picked, setPicked] = useState<IdCardMember>();

  // From the signed-in member's response, so that the picker stays when a relative's is empty or fails.
  const [members, setMembers] = useState<IdCardMember[]>([]);
  const received = selectAllMembers(state);
  if (!picked && received && received !== members) setMembers(received);

  useEffect(() => void callApi({ url }), [callApi, url]);

  // The signed-in member's own entry may have no link.
  const urlOf = (member?: IdCardMember) =>
    member?._links?.['idcard-content']?.href ?? (!member || isSameId(member.mid, ownMid) ? url : undefined);
  const load = (member?: IdCardMember) => {
    setPicked(member);
    void callApi({ url: urlOf(member) });
  };
  const activeMid = selectActiveMember(state) ?? picked?.mid;

  return {
    isLoading: state.loading || state === stateOnMount,
    /** A past plan may have no link, because it has no cards any more. */
    hasError: Boolean(state.error) && (Boolean(url) || !isPastPlan),
    cards: selectAllIdCards(state),
    tabs: selectAllTabs(state),
    members,
    activeMid,
    picked,
    reload: url ? () => load() : undefined,
    /** Repeats the failed request, so that a parent who picked a child doesn't get their own card. */
    retry: urlOf(picked) ? () => load(picked) : undefined,
    loadMember(mid: string) {
      if (mid !== activeMid) load(members.find((member) => member.mid === mid));
    },
  };
}
