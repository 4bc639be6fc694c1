import { lazyScreen } from '@ui/navigation/lazyScreen';

export const ContactUs = lazyScreen(async () => (await import('./ContactUs')).ContactUs);
