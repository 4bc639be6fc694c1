import { ClaimNavigator } from '@features/claims/entries';
import { PharmacyNavigator } from '@features/pharmacy/entries';
import { CoverageNavigator } from '@features/plan/coverage/entries';
import { SpendingNavigator } from '@features/plan/spending/entries';
import { AccountSettingsNavigator } from '@features/settings/entries';

const areas = [
  ClaimNavigator,
  CoverageNavigator,
  SpendingNavigator,
  PharmacyNavigator,
  AccountSettingsNavigator,
];

/** Downloads the areas that are one tap away, so that opening them doesn't wait for a slow network. */
export const preloadAreas = (): void => areas.forEach((area) => area.preload());
