import 'expo';

import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** The native host app launches the component registered under this name. */
export const registerApplication = (name: string, root: ComponentType, _language: string): void => {
  AppRegistry.registerComponent(name, () => root);
};
