import { Alert } from 'react-native';

import { dismissActionSheet } from '@platform/actionSheet';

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
 * React Native can dismiss an action sheet but not an open alert, so this disables the alert's button handlers instead.
 * An alert left over from one member's session then can't affect the next.
 */
export const dismissAlerts = (): Promise<void> => {
  session += 1;
  dismissActionSheet();
  return Promise.resolve();
};
