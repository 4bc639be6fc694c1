import { Platform } from 'react-native';

import type { MapViewHandle } from '@platform/map/types';

import type { MapEvents } from './mapEvents';

/**
 * iOS reports the app's own callout calls with the same select and deselect events as a tap. Each step here stays busy
 * until these echoes have arrived, so that they aren't mistaken for taps. `echoes` is how many to wait for; if fewer
 * come, the wait ends by itself (see mapEvents.ts).
 */
export function createCallouts(getView: () => MapViewHandle | null, events: MapEvents) {
  const hasEchoes = Platform.OS === 'ios';
  let runningSteps = 0;

  async function whileBusy(step: () => Promise<void>) {
    runningSteps += 1;
    try {
      await step();
    } finally {
      runningSteps -= 1;
    }
  }

  async function show(id: string, echoes: number) {
    const confirmed = hasEchoes && events.waitFor('selectMarker:postValidMarker', echoes);
    getView()?.showCallout(id);
    await confirmed;
  }

  async function hide(id: string, echoes: number) {
    const confirmed = hasEchoes && events.waitFor('deselectMarker:postValidMarker', echoes);
    getView()?.hideCallout(id);
    await confirmed;
  }

  return {
    isBusy: () => runningSteps > 0,
    show: (id: string) => whileBusy(() => show(id, 1)),
    hide: (id: string) => whileBusy(() => hide(id, 2)),

    /** iOS positions a callout once, so it is off center after the camera has moved. */
    async refresh(id: string) {
      if (!hasEchoes) return;
      await whileBusy(async () => {
        await hide(id, 1);
        await show(id, 2);
      });
    },
  };
}
