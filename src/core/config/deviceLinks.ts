import { ANALYTICS_TYPES } from '@core/analytics/analyticsTables';
import { trackEvent } from '@core/analytics/trackEvent';
import { canOpen, directionsAddress, open, openSettings, phoneAddress } from '@platform/links';

import { openableSchemes } from '../../../config/openableSchemes';

/** The outcome of handing work to another application; nothing here ever raises. */
export type DeviceLinkResult =
  { result: unknown; error?: undefined } | { error: unknown; result?: undefined };

const schemeOf = (address: string): string =>
  (/^([a-z][a-z\d+.-]*):/i.exec(address)?.[1] ?? '').toLowerCase();

/** Links come from documents too. An address with another scheme could start whatever is installed. */
const belongsOutside = (address: string): boolean => openableSchemes.includes(schemeOf(address));

export async function openExternalApp(address: string | null | undefined): Promise<DeviceLinkResult> {
  if (!address) return { error: 'no-url' };
  try {
    const isOpenable = belongsOutside(address) && (await canOpen(address));
    return isOpenable ? { result: await open(address) } : { error: 'not-supported' };
  } catch (error) {
    return { error };
  }
}

/** The digits up to an extension: dialling on through it would reach somebody else. */
const dialledDigits = (number: string): string => number.split(/[x#,;]/i)[0].replace(/\D/g, '');

export async function makePhoneCall(
  number: string | null | undefined,
  analyticsCallVariant?: string,
): Promise<DeviceLinkResult> {
  if (!number) return { error: 'missing-data' };
  const outcome = openExternalApp(phoneAddress(dialledDigits(number)));
  if (analyticsCallVariant) {
    trackEvent({
      type: ANALYTICS_TYPES.CLICK_TO_CALL,
      name: 'Click to Call',
      vars: { eVar134: analyticsCallVariant },
    });
  }
  return outcome;
}

interface DirectionOptions {
  coordinates?: { latitude: number; longitude: number };
  analyticsDirectionVar?: string;
}

export async function openNativeMapForDirections(
  address: string | null | undefined,
  { coordinates = { latitude: 0, longitude: 0 }, analyticsDirectionVar }: DirectionOptions = {},
): Promise<DeviceLinkResult> {
  if (!address) return { error: 'missing-data' };
  const outcome = openExternalApp(directionsAddress(encodeURIComponent(address), coordinates));
  if (analyticsDirectionVar) {
    trackEvent({
      type: ANALYTICS_TYPES.CLICK_FOR_DIRECTIONS,
      name: 'Click for Directions',
      vars: { eVar143: analyticsDirectionVar },
    });
  }
  return outcome;
}

export const openNativeAppSettings = (): Promise<void> => openSettings();
