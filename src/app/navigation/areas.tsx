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

/** On a slow network an area that is only fetched when it is opened keeps the member waiting. */
export const preloadAreas = (): void => [AccountArea, ClaimsArea].forEach((area) => area.preload());
