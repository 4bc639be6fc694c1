import type { UnknownAction } from '@reduxjs/toolkit';

import type { CoreState } from './coreState';

interface HeldStore {
  getState: () => CoreState;
  dispatch: (action: UnknownAction) => unknown;
}

let held: HeldStore | undefined;

const current = (): HeldStore => {
  if (!held) throw new Error('The store is read before it was made.');
  return held;
};

/** The application fills this once, as soon as it has made its store. */
export const holdStore = (store: HeldStore): void => {
  held = store;
};

/** For code outside components and workflows: requests, downloads, analytics. */
export const readState = (): CoreState => current().getState();

export const dispatchAction = (action: UnknownAction): void => {
  current().dispatch(action);
};
