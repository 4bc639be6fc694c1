import { lazyScreen } from '@ui/navigation/lazyScreen';

export const IdCardsNavigator = lazyScreen(async () => (await import('./IdCardsNavigator')).IdCardsNavigator);
