import { hide, preventAutoHideAsync } from 'expo-splash-screen';

// Android would take it away at the first drawing, before the first screen stands.
void preventAutoHideAsync();

export const hideSplashScreen = hide;
