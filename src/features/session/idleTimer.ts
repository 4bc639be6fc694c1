import { INACTIVITY_TIMER } from '@core/config/constants';

const limit = INACTIVITY_TIMER * 1000;

/** Outlives the timer: a session continues when Android recreates the activity and the app mounts again. */
let lastTouch = Date.now();

/**
 * Calls `onIdle` after the inactivity timeout. `onIdle` returns whether it ended the session; if it
 * didn't, the timer restarts.
 */
export function createIdleTimer(onIdle: () => boolean) {
  let timer: ReturnType<typeof setTimeout> | undefined;

  const stop = () => clearTimeout(timer);

  const schedule = () => {
    stop();
    timer = setTimeout(expire, lastTouch + limit - Date.now());
  };

  /** Call when a session begins. */
  const start = () => {
    lastTouch = Date.now();
    schedule();
  };

  const expire = () => {
    stop();
    if (!onIdle()) start();
  };

  const isOverdue = () => Date.now() - lastTouch >= limit;

  /** Call on mount and when the app returns: timers are paused in the background and while the computer sleeps. */
  const catchUp = () => (isOverdue() ? expire() : schedule());

  /** Called on every touch. A touch after the deadline, e.g. after sleep, doesn't extend the session. */
  const restart = () => (isOverdue() ? expire() : start());

  return { start, restart, catchUp, stop };
}
