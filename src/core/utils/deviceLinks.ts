import { ANALYTICS_TYPES } from '@core/analytics/analyticsTables';
import { trackEvent } from '@core/analytics/trackEvent';
import { isWebUrl, resolveExampleUrl } from '@core/config/webUrls';
import { digitsOnly } from '@core/utils/text';
import { canOpen, directionsUrl, open, openSettings, phoneUrl } from '@platform/links';

import { openableSchemes } from '../../../config/openableSchemes';

/** The result of opening another app; errors are returned, never thrown. */
export type DeviceLinkResult =
  { result: unknown; error?: undefined } | { error: unknown; result?: undefined };

const schemeOf = (url: string): string => (/^([a-z][a-z\d+.-]*):/i.exec(url)?.[1] ?? '').toLowerCase();

/** Links can come from the server, and an unlisted scheme could launch any installed app. */
const hasAllowedScheme = (url: string): boolean => openableSchemes.includes(schemeOf(url));

export async function openExternalApp(url: string | null | undefined): Promise<DeviceLinkResult> {
  if (!url) return { error: 'no-url' };
  try {
    const isOpenable = hasAllowedScheme(url) && (await canOpen(url));
    return isOpenable ? { result: await open(resolveExampleUrl(url)) } : { error: 'not-supported' };
  } catch (error) {
    return { error };
  }
}

/** Opens a URL from the server in the browser. Anything but http(s) is refused. */
export const openWebPage = async (url: string | null | undefined): Promise<DeviceLinkResult> =>
  isWebUrl(url) ? openExternalApp(url) : { error: url ? 'not-supported' : 'no-url' };

/** Strips the extension: dialing its digits too would reach the wrong number. */
const dialedDigits = (number: string): string => digitsOnly(number.split(/[x#,;]/i)[0]);

export async function makePhoneCall(
  number: string | null | undefined,
  analyticsCallVariant?: string,
): Promise<DeviceLinkResult> {
  if (!number) return { error: 'missing-data' };
  const outcome = openExternalApp(phoneUrl(dialedDigits(number)));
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
  const outcome = openExternalApp(directionsUrl(encodeURIComponent(address), coordinates));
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
