import { lazyScreen } from '@ui/navigation/lazyScreen';

export const MessageCenterNavigator = lazyScreen(
  async () => (await import('./MessageCenterNavigator')).MessageCenterNavigator,
);
