import type { NavigationContainerRef } from '@react-navigation/native';

import type { AppRoutes } from './routes';

type RootNavigation = NavigationContainerRef<AppRoutes>;

let current: RootNavigation | undefined;

/** The `ref` of the navigation container. Android may mount a new container before it unmounts the old one. */
export const holdRootNavigation = (container: RootNavigation) => {
  current = container;
  return () => {
    if (current === container) current = undefined;
  };
};

/** For code that outlives the screens, such as the end of a live chat. */
export const getRootNavigation = (): RootNavigation | undefined => current;
