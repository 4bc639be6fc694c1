import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { INACTIVITY_TIMER } from '@core/config/constants';

const limit = INACTIVITY_TIMER * 1000;

/**
 * Runs `onIdle` once nothing was touched for the whole time. It answers whether the session has ended; if not,
 * the time starts over.
 */
class IdleTimer {
  onIdle: () => boolean = () => false;
  private timer: ReturnType<typeof setTimeout> | undefined;
  private lastTouch = 0;

  readonly restart = (): void => {
    this.stop();
    this.lastTouch = Date.now();
    this.timer = setTimeout(this.expire, limit);
  };

  /** A phone stops its timers in the background, so the clock is asked on return. */
  readonly catchUp = (): void => {
    if (this.timer !== undefined && Date.now() - this.lastTouch >= limit) this.expire();
  };

  readonly stop = (): void => {
    clearTimeout(this.timer);
    this.timer = undefined;
  };

  private readonly expire = (): void => {
    this.stop();
    if (!this.onIdle()) this.restart();
  };
}

/** Returns what to call at each touch. */
export function useIdleTimer(onIdle: () => boolean): () => void {
  const [timer] = useState(() => new IdleTimer());

  useEffect(() => {
    timer.onIdle = onIdle;
  }, [onIdle, timer]);

  useEffect(() => {
    timer.restart();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') timer.catchUp();
    });
    return () => {
      subscription.remove();
      timer.stop();
    };
  }, [timer]);

  return timer.restart;
}
