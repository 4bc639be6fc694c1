/** "denied" can be requested again; "blocked" can only be changed in the system settings. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';
