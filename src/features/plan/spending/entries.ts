import { lazyScreen } from '@ui/navigation/lazyScreen';

export const SpendingNavigator = lazyScreen(
  async () => (await import('./SpendingNavigator')).SpendingNavigator,
);
