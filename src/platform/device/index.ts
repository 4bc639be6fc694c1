import { nativeApplicationVersion } from 'expo-application';
import Constants from 'expo-constants';

/** There is no native app version on web, so fall back to the build's version. */
export const applicationVersion = nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';
