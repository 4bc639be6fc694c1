import Constants from 'expo-constants';

import type { BuildConfiguration } from '../../../config/build';

export const buildConfiguration = Constants.expoConfig?.extra?.configuration as BuildConfiguration;
