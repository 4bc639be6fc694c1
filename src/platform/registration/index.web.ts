import 'expo';

import type { ComponentType } from 'react';
import { AppRegistry, type RootTag } from 'react-native';

/** A page has no shell that would start it. */
export function registerApplication(name: string, root: ComponentType): void {
  AppRegistry.registerComponent(name, () => root);
  // Typed for phones, where the root is a number.
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') as unknown as RootTag });
}
