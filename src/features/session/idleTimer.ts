import { INACTIVITY_TIMER } from '@core/config/constants';

const limit = INACTIVITY_TIMER * 1000;

/**
 * Runs `onIdle` once nothing was touched for the whole time. It answers whether that ended the session; if it
 * didn't, the time starts over.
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

  /** Timers stand still while a phone has the application in the background or a computer sleeps. */
  const catchUp = () => {
    if (isOverdue()) expire();
  };

  /** For each touch. One that comes too late, as after a sleep, doesn't save the session. */
  const restart = () => {
    if (isOverdue()) expire();
    else start();
  };

  return { restart, catchUp, stop };
}
