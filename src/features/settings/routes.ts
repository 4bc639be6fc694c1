import type { Nested } from '@core/navigation/routes';

export const ACCOUNT_SETTINGS_ROUTE_NAMES = { ACCOUNT_SETTINGS: 'AccountSettings' } as const;

export type AccountSettingsRoutes = { AccountSettings: undefined };

declare module '@core/navigation/routes' {
  interface RegisteredRoutes extends AccountSettingsRoutes {
    Account: Nested<AccountSettingsRoutes>;
  }
}
