/** "denied" can still be asked for; "blocked" only the phone's settings can change. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';
