import { lazyScreen } from '@ui/navigation/lazyScreen';

export const ClaimNavigator = lazyScreen(async () => (await import('./ClaimNavigator')).ClaimNavigator);
