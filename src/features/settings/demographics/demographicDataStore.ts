import { createMemberStore } from '@core/session/memberStore';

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
}

/** The codes saved in this session. The server can take a day to return them. */
export const useDemographicDataStore = createMemberStore<typeof initialState & Actions>(
  (set) => ({
    ...initialState,
    setRaceList: (codes) =>
      set({ userSelectedRaceList: codes, wasRaceUpdated: true, isSuccessBannerVisible: true }),
    setEthnicityList: (codes) =>
      set({ userSelectedEthnicity: codes, wasEthnicityUpdated: true, isSuccessBannerVisible: true }),
    setBannerVisibility: (isSuccessBannerVisible) => set({ isSuccessBannerVisible }),
  }),
  { survivesPlanSwitch: true },
);

/** The member's race and ethnicity codes: those saved in this session, or else the server's. */
export function useDemographics() {
  const stored = selectPreferences(usePreferencesGetStore());
  const saved = useDemographicDataStore();
  return {
    races: saved.wasRaceUpdated ? saved.userSelectedRaceList : stored.races,
    ethnic: saved.wasEthnicityUpdated ? saved.userSelectedEthnicity : stored.ethnic,
  };
}
