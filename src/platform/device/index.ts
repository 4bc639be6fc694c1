import { nativeApplicationVersion } from 'expo-application';
import Constants from 'expo-constants';

/** The browser has no installed application to ask; there the build's own version counts. */
export const applicationVersion = nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';
