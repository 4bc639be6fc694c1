export const ACCOUNT_SETTINGS_ROUTE_NAMES = { ACCOUNT_SETTINGS: 'AccountSettings' } as const;
