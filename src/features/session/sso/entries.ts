import { lazyScreen } from '@ui/navigation/lazyScreen';

export const SsoWebView = lazyScreen(async () => (await import('./SsoWebView')).SsoWebView);
