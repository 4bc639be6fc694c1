import { backHandlers } from '@platform/backHandler/backHandlers';

const interval = 100;

/**
 * Calls `navigate` now or, while a modal, menu or sheet is open, once it has been closed: the new screen would open
 * behind it. Returns a function that cancels this.
 */
export function whenUncovered(navigate: () => void): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const check = () => {
    if (backHandlers.latest()) timer = setTimeout(check, interval);
    else navigate();
  };
  check();
  return () => clearTimeout(timer);
}
