import { getRootNavigation } from '@core/navigation/rootNavigation';
import { backHandlers } from '@platform/backHandler/backHandlers';

import { modal } from './Stack';

const interval = 100;

/**
 * Whether a modal, menu or sheet is open. On iOS, a screen that is presented as a modal covers those of the navigators
 * around it, too.
 */
export const isCovered = () => {
  const options: Partial<typeof modal> | undefined = getRootNavigation()?.getCurrentOptions();
  return backHandlers.latest() !== undefined || options?.presentation === modal.presentation;
};

/**
 * Calls `navigate` now or, while a modal, menu or sheet is open, once it has been closed: the new screen would open
 * behind it. Returns a function that cancels this.
 */
export function whenUncovered(navigate: () => void): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const check = () => {
    if (isCovered()) timer = setTimeout(check, interval);
    else navigate();
  };
  check();
  return () => clearTimeout(timer);
}
