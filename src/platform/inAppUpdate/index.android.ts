import { addUpdateListener, startUpdate } from 'expo-in-app-updates';
import { AppState } from 'react-native';

import type { UpdateOutcome } from './types';

export type { UpdateOutcome } from './types';

/** Resolves when the member is back without the update. A completed update restarts the app. */
export function startImmediateUpdate(): Promise<UpdateOutcome> {
  return new Promise((resolve, reject) => {
    const subscriptions = [
      addUpdateListener('updateCancelled', () => end('canceled')),
      addUpdateListener('updateCompleted', () => end('updating')),
    ];
    // After a failed update the library opens the store and reports nothing.
    const appState = AppState.addEventListener('change', (state) => {
      if (state === 'active') end('unavailable');
    });
    const stopListening = () => {
      subscriptions.forEach((stop) => stop());
      appState.remove();
    };
    const end = (outcome: UpdateOutcome) => {
      stopListening();
      resolve(outcome);
    };
    startUpdate(true)
      .then((hasStarted) => {
        if (!hasStarted) end('unavailable');
      })
      .catch((error: unknown) => {
        stopListening();
        reject(error);
      });
  });
}
