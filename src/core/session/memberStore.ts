import { create, type StateCreator } from 'zustand';

import { readState } from '@core/store/storeRef';
import { userAccessTokenSelector } from '@core/store/userSelectors';

import { registerMemberData } from './memberData';

interface Resettable {
  /** Goes back to the initial state. */
  reset: () => void;
}

/**
 * Creates a zustand store that resets itself at sign-out and plan switch. With `survivesPlanSwitch`, its data holds for
 * all plans of the member.
 */
export function createMemberStore<State extends object>(
  initialize: StateCreator<State & Resettable, [], [], State>,
  { survivesPlanSwitch = false } = {},
) {
  const useStore = create<State & Resettable>()((set, get, api) => ({
    ...initialize(set, get, api),
    reset: () => set(api.getInitialState(), true),
  }));
  registerMemberData(() => {
    // At a plan switch, the member is still signed in.
    const isKept = survivesPlanSwitch && userAccessTokenSelector(readState()) !== '';
    if (!isKept) useStore.getState().reset();
  });
  return useStore;
}
