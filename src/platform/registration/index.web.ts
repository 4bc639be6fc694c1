import 'expo';

import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

type StartParameters = Parameters<typeof AppRegistry.runApplication>[1];

/** A page has no shell that would start it. It tells its language to screen readers and translators. */
export function registerApplication(name: string, root: ComponentType, language: string): void {
  document.documentElement.lang = language;
  AppRegistry.registerComponent(name, () => root);
  // Typed for phones, which know roots by number.
  AppRegistry.runApplication(name, {
    rootTag: document.getElementById('root'),
  } as unknown as StartParameters);
}
