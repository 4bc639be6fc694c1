import { lazyScreen } from '@ui/navigation/lazyScreen';

export const MyHealthHistoryNavigator = lazyScreen(
  async () => (await import('./MyHealthHistoryNavigator')).MyHealthHistoryNavigator,
);
