import { create } from 'zustand';

import { registerMemberData } from '@core/session/memberData';
import { readState } from '@core/store/storeRef';
import { userAccessTokenSelector } from '@core/store/userSelectors';

import { selectPreferences } from '../preferences/selectors';
import { usePreferencesGetStore } from '../preferences/stores';

const initialState = {
  userSelectedRaceList: [] as string[],
  userSelectedEthnicity: [] as string[],
  wasRaceUpdated: false,
  wasEthnicityUpdated: false,
  isSuccessBannerVisible: false,
};

interface Actions {
  setRaceList: (codes: string[]) => void;
  setEthnicityList: (codes: string[]) => void;
  setBannerVisibility: (isVisible: boolean) => void;
  reset: () => void;
}

/** The codes saved in this session. The server can take a day to return them. */
export const useDemographicDataStore = create<typeof initialState & Actions>()((set) => ({
  ...initialState,
  setRaceList: (codes) =>
    set({ userSelectedRaceList: codes, wasRaceUpdated: true, isSuccessBannerVisible: true }),
  setEthnicityList: (codes) =>
    set({ userSelectedEthnicity: codes, wasEthnicityUpdated: true, isSuccessBannerVisible: true }),
  setBannerVisibility: (isSuccessBannerVisible) => set({ isSuccessBannerVisible }),
  reset: () => set(initialState),
}));

// The member's answers hold for every plan, so only a sign-out removes them.
registerMemberData(() => {
  if (!userAccessTokenSelector(readState())) useDemographicDataStore.getState().reset();
});

/** The member's race and ethnicity codes: those saved in this session, or else the server's. */
export function useDemographics() {
  const stored = selectPreferences(usePreferencesGetStore());
  const saved = useDemographicDataStore();
  return {
    races: saved.wasRaceUpdated ? saved.userSelectedRaceList : stored.races,
    ethnic: saved.wasEthnicityUpdated ? saved.userSelectedEthnicity : stored.ethnic,
  };
}
