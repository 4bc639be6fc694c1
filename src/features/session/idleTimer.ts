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

  const expire = () => {
    stop();
    if (!onIdle()) restart();
  };

  const restart = () => {
    stop();
    lastTouch = Date.now();
    timer = setTimeout(expire, limit);
  };

  /** A phone stops its timers in the background, so the clock is asked on return. */
  const catchUp = () => {
    if (timer !== undefined && Date.now() - lastTouch >= limit) expire();
  };

  return { restart, catchUp, stop };
}
