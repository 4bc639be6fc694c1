import { hide, preventAutoHideAsync } from 'expo-splash-screen';

// By default Android hides the splash screen on the first frame, before the first screen is ready.
void preventAutoHideAsync();

export const hideSplashScreen = hide;
