import { applicationId } from 'expo-application';
import Constants from 'expo-constants';
import { openAuthSessionAsync } from 'expo-web-browser';

import type { BrowserSession } from './types';

export const redirectUrl = `${Constants.expoConfig?.scheme}://${applicationId}/nembra_auth/callback`;

/** On iOS, an ephemeral session shares no cookies with the system browser, so no sign-in state is left behind. */
export const openBrowserSession = (): BrowserSession => ({
  visit: async (url) => {
    const result = await openAuthSessionAsync(url, redirectUrl, { preferEphemeralSession: true });
    if (result.type === 'success' && 'url' in result) return result.url;
    throw new Error('The sign-in was cancelled.');
  },
  close: () => undefined,
});
