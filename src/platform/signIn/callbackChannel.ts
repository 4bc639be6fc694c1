export const callbackPath = '/nembra_auth/callback';

/** Connects the main page and the sign-in popup, even if the sign-in pages clear `window.opener`. */
export const openCallbackChannel = (): BroadcastChannel => new BroadcastChannel('sign-in-callback');
