import { INACTIVITY_TIMER } from '@core/config/constants';

const limit = INACTIVITY_TIMER * 1000;

/**
 * Calls `onIdle` after the inactivity timeout. `onIdle` returns whether it ended the session; if it
 * didn't, the timer restarts.
 */
export function createIdleTimer(onIdle: () => boolean) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let lastTouch = 0;

  const stop = () => {
    clearTimeout(timer);
    timer = undefined;
  };

  const start = () => {
    stop();
    lastTouch = Date.now();
    timer = setTimeout(expire, limit);
  };

  const expire = () => {
    stop();
    if (!onIdle()) start();
  };

  const isOverdue = () => timer !== undefined && Date.now() - lastTouch >= limit;

  /** Timers are paused while the native app is in the background or the computer sleeps. */
  const catchUp = () => {
    if (isOverdue()) expire();
  };

  /** Called on every touch. A touch after the deadline, e.g. after sleep, doesn't extend the session. */
  const restart = () => {
    if (isOverdue()) expire();
    else start();
  };

  return { restart, catchUp, stop };
}
