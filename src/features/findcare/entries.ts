import { lazyScreen } from '@ui/navigation/lazyScreen';

export const FindCareNavigator = lazyScreen(
  async () => (await import('./FindCareNavigator')).FindCareNavigator,
);

export const PCPNavigator = lazyScreen(async () => (await import('./pcp/PCPNavigator')).PCPNavigator);
