import { Linking, Platform } from 'react-native';

import type { Place } from './types';

/** Whether an installed application takes the address. */
export const canOpen = (address: string): Promise<boolean> => Linking.canOpenURL(address);

export const open = (address: string): Promise<unknown> => Linking.openURL(address);

/** The application's own page in the phone's settings. */
export const openSettings = (): Promise<void> => Linking.openSettings();

/** Dials at once on iOS after asking; Android shows the number in its dialler. */
export const phoneAddress = (digits: string): string =>
  Platform.select({ ios: `telprompt://${digits}`, default: `tel://${digits}` });

export function directionsAddress(
  encodedAddress: string,
  { latitude, longitude }: Place,
): string | undefined {
  const place = `${latitude},${longitude}`;
  return Platform.select({
    ios: `maps://${place}?daddr=${encodedAddress}`,
    default: `geo://${place}?q=${encodedAddress}&dir_action=navigate`,
  });
}
