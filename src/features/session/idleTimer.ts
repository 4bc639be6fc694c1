import { INACTIVITY_TIMER } from '@core/config/constants';

const limit = INACTIVITY_TIMER * 1000;

/** Timers stop while a computer sleeps, and not every browser reports the end of the sleep. */
const checkInterval = 10_000;

/** Outlives the timer, because Android can mount the app again while a session continues. */
let lastActive = Date.now();

/**
 * Calls `onIdle` after the inactivity timeout. `onIdle` returns whether it ended the session; if it
 * didn't, the timer restarts.
 */
export function createIdleTimer(onIdle: () => boolean) {
  let timer: ReturnType<typeof setTimeout> | undefined;

  const stop = () => clearTimeout(timer);

  const schedule = () => {
    stop();
    // The clock may have been set back.
    lastActive = Math.min(lastActive, Date.now());
    timer = setTimeout(catchUp, Math.min(lastActive + limit - Date.now(), checkInterval));
  };

  /** Call when a session begins. */
  const start = () => {
    lastActive = Date.now();
    schedule();
  };

  const expire = () => {
    stop();
    if (!onIdle()) start();
  };

  const isOverdue = () => Date.now() - lastActive >= limit;

  /** Call on mount and when the app returns: timers are paused in the background and while the computer sleeps. */
  const catchUp = () => (isOverdue() ? expire() : schedule());

  /** Call on any activity. After the deadline, e.g. after sleep, it ends the session instead of extending it. */
  const restart = () => (isOverdue() ? expire() : start());

  return { start, restart, catchUp, stop };
}
