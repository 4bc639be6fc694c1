/** In ms. Neither browsers nor Android limit the wait, and a change of network can interrupt a response silently. */
const stallLimit = 60_000;

/** Calls `cancel` if nothing restarts the timer for a minute. */
export function startStallTimer(cancel: () => void) {
  let timer = setTimeout(cancel, stallLimit);
  return {
    stop: () => clearTimeout(timer),
    restart() {
      clearTimeout(timer);
      timer = setTimeout(cancel, stallLimit);
    },
  };
}
