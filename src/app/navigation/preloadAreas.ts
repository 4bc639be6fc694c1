import { ClaimNavigator } from '@features/claims/entries';
import { AccountSettingsNavigator } from '@features/settings/entries';

const areas = [ClaimNavigator, AccountSettingsNavigator];

/** Downloads the areas that are one tap away, so that opening them doesn't wait for a slow network. */
export const preloadAreas = (): void => areas.forEach((area) => area.preload());
