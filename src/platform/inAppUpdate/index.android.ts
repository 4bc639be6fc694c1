import { addUpdateListener, startUpdate } from 'expo-in-app-updates';

import type { UpdateOutcome } from './types';

export type { UpdateOutcome } from './types';

/** Resolves when the member cancels the update. A completed update restarts the app. */
export function startImmediateUpdate(): Promise<UpdateOutcome> {
  return new Promise((resolve, reject) => {
    const subscriptions = [
      addUpdateListener('updateCancelled', () => end('canceled')),
      addUpdateListener('updateCompleted', () => end('updating')),
    ];
    const stopListening = () => subscriptions.forEach((stop) => stop());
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
