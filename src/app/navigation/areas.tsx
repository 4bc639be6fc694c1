import { lazyArea } from './lazyArea';

/**
 * The areas of the application, each loaded when it is first opened. An area that is not built yet is left out
 * of this list; its tab shows an empty frame.
 */
export const AccountArea = lazyArea(() =>
  import('@features/settings/AccountSettingsNavigator').then((area) => area.AccountSettingsNavigator),
);

export const ClaimsArea = lazyArea(() =>
  import('@features/claims/ClaimNavigator').then((area) => area.ClaimNavigator),
);
