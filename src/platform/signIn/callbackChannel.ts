export const callbackPath = '/nembra_auth/callback';

/** Between the page and its sign-in window. It still works when the sign-in pages cut the window's opener. */
export const openCallbackChannel = (): BroadcastChannel => new BroadcastChannel('sign-in-callback');
