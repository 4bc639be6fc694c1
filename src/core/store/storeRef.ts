import type { UnknownAction } from '@reduxjs/toolkit';

import type { CoreState } from './coreState';

interface HeldStore {
  getState: () => CoreState;
  dispatch: (action: UnknownAction) => unknown;
}

let held: HeldStore | undefined;

const current = (): HeldStore => {
  if (!held) throw new Error('The store was accessed before it was created.');
  return held;
};

/** Called once, right after the store is created. */
export const setStoreRef = (store: HeldStore): void => {
  held = store;
};

/** For code outside components and sagas: requests, downloads, analytics. */
export const readState = (): CoreState => current().getState();

export const dispatchAction = (action: UnknownAction): void => {
  current().dispatch(action);
};
