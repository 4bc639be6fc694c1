import { Alert } from 'react-native';

import type { AlertRequest } from './types';

export type { AlertButton, AlertRequest } from './types';

let session = 0;

export function showAlert({ title, message, buttons, cancelable = false }: AlertRequest): void {
  const shownIn = session;
  Alert.alert(
    title,
    message,
    buttons?.map(({ onPress, ...button }) => ({
      ...button,
      onPress: () => {
        if (shownIn === session) onPress?.();
      },
    })),
    { cancelable },
  );
}

/**
 * React Native can't take an open alert away. What its buttons would have done no longer happens, so that an
 * alert left over from one member changes nothing under the next.
 */
export const dismissAlerts = (): Promise<void> => {
  session += 1;
  return Promise.resolve();
};
