import { lazyScreen } from '@ui/navigation/lazyScreen';

export const PharmacyNavigator = lazyScreen(
  async () => (await import('./PharmacyNavigator')).PharmacyNavigator,
);
