import 'expo';

import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** The native shell starts the component that is registered under its name. */
export const registerApplication = (name: string, root: ComponentType, _language: string): void => {
  AppRegistry.registerComponent(name, () => root);
};
