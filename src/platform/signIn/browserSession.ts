import { applicationId } from 'expo-application';
import Constants from 'expo-constants';
import { openAuthSessionAsync } from 'expo-web-browser';

import type { BrowserSession } from './types';

export const redirectUrl = `${Constants.expoConfig?.scheme}://${applicationId}/nembra_auth/callback`;

/** Ephemeral: it shares no cookies with the phone's browser, so that no sign-in is left behind. */
export const openBrowserSession = (): BrowserSession => ({
  visit: async (address) => {
    const result = await openAuthSessionAsync(address, redirectUrl, { preferEphemeralSession: true });
    if (result.type === 'success' && 'url' in result) return result.url;
    throw new Error('The sign-in was cancelled.');
  },
  close: () => undefined,
});
