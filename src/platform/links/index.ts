import { Linking, Platform } from 'react-native';

import type { Position } from '@platform/position/types';

/** Whether an installed app can handle the URL. */
export const canOpen = (url: string): Promise<boolean> => Linking.canOpenURL(url);

export const open = (url: string): Promise<unknown> => Linking.openURL(url);

export const canOpenSettings: boolean = true;

/** See index.web.ts. Nothing reloads an installed app while it is in use. */
export const askBeforeReload = (): (() => void) => () => undefined;

/** Opens this app's page in the system settings. */
export const openSettings = (): Promise<void> => Linking.openSettings();

/** iOS prompts and then dials; Android opens the dialer with the number filled in. */
export const phoneUrl = (digits: string): string =>
  Platform.select({ ios: `telprompt://${digits}`, default: `tel://${digits}` });

export function directionsUrl(encodedAddress: string, { latitude, longitude }: Position): string {
  const place = `${latitude},${longitude}`;
  return Platform.select({
    ios: `maps://${place}?daddr=${encodedAddress}`,
    default: `geo://${place}?q=${encodedAddress}&dir_action=navigate`,
  });
}
