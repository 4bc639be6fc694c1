import 'expo';

import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

import { refuseDroppedFiles } from './droppedFiles';
import { keepPresses } from './presses';

type StartParameters = Parameters<typeof AppRegistry.runApplication>[1];

/** Web has no native host, so run the app here. `lang` is set for screen readers and translation tools. */
export function registerApplication(name: string, root: ComponentType, language: string): void {
  document.documentElement.lang = language;
  keepPresses();
  refuseDroppedFiles();
  AppRegistry.registerComponent(name, () => root);
  // The types describe native, where `rootTag` is a number.
  AppRegistry.runApplication(name, {
    rootTag: document.getElementById('root'),
  } as unknown as StartParameters);
}
