import { useCallback, useEffect } from 'react';

import { useUserResourceLink } from '@core/api/resourceHooks';
import { useAppSelector } from '@core/store/hooks';
import { RESOURCE_NAME } from '@core/store/resourceNames';
import { userMIDSelector } from '@core/store/userSelectors';
import { useContactsStore } from '@features/messages/contact/public';

import { getProviderData } from './currentProviders';
import {
  getActiveMemberIndex,
  getSelectedMember,
  hasMoreThanOneMember,
  mapMemberPickerData,
} from './members';
import { useIsMedicalGroupView } from './modes';
import {
  selectAllPcpMembers,
  selectCurrentPcpMemberMid,
  selectIsCurrentMemberChanged,
  selectMedicalGroupsOfCurrentMember,
  selectPcpsOfCurrentMember,
  useViewPrimaryCareProvidersStore as useViewStore,
} from './stores/viewStore';

export function useCallContacts() {
  const url = useUserResourceLink(RESOURCE_NAME.CONTACTS);
  const { loading, error } = useContactsStore();
  const callContacts = useCallback(() => {
    const { data, callApi } = useContactsStore.getState();
    if (url && !data) void callApi({ url });
  }, [url]);
  return { loading, error, callContacts };
}

export function useCallViewPCP() {
  const pcpUrl = useUserResourceLink(RESOURCE_NAME.PRIMARY_CARE_PROVIDERS);
  const groupUrl = useUserResourceLink(RESOURCE_NAME.MEDICAL_GROUP);
  const url = pcpUrl ?? groupUrl ?? '';
  const { data, error, callViewPCP: load } = useViewStore();
  const callViewPCP = useCallback(() => void load({ url }), [load, url]);
  // Includes the render before the request starts, which would otherwise flash "no provider".
  return { loading: url !== '' && !data && !error, error, callViewPCP };
}

/** The member whose providers are shown: first the signed-in one, then whom the member picker names. */
export function useViewPCPMembers() {
  const state = useViewStore();
  const { currentMember, setCurrentMember } = state;
  const allMembers = selectAllPcpMembers(state);
  const currentMemberMid = selectCurrentPcpMemberMid(state);
  const ownMid = useAppSelector(userMIDSelector);
  const isMedicalGroup = useIsMedicalGroupView();
  const providers = getProviderData(
    selectPcpsOfCurrentMember(state),
    selectMedicalGroupsOfCurrentMember(state),
    isMedicalGroup,
  );

  useEffect(() => {
    // The reload after a change keeps the chosen family member.
    const mid = useViewStore.getState().currentMember?.mid ?? ownMid;
    setCurrentMember(getSelectedMember(allMembers, mid) ?? allMembers.at(0) ?? null);
  }, [allMembers, ownMid, setCurrentMember]);
  useEffect(() => () => setCurrentMember(null), [setCurrentMember]);

  return {
    allMembers,
    currentMember,
    currentMemberMid,
    providers,
    /** The server can take hours to return a member's first provider. */
    isAwaitingProvider: providers.providerData.length === 0 && selectIsCurrentMemberChanged(state),
    changeCurrentMember: (mid: string) => setCurrentMember(getSelectedMember(allMembers, mid)),
  };
}

export function useGetMemberPickerDataFromPCPMembers() {
  const members = useViewStore(selectAllPcpMembers);
  const mid = useViewStore(selectCurrentPcpMemberMid);
  return {
    displayMemberPicker: hasMoreThanOneMember(members) && mid !== '',
    memberIndex: getActiveMemberIndex(members, mid),
    members: mapMemberPickerData(members),
  };
}
