import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { createContext, use, useEffect } from 'react';

/** Receives the route name of each screen that gains focus. */
export const ScreenViewContext = createContext<(routeName: string) => void>(() => undefined);

/**
 * Screens report their own views. The navigation state can't: while a nested navigator is loading, it names that
 * navigator as the current route.
 */
export function useScreenView(): void {
  const report = use(ScreenViewContext);
  const navigation = use(NavigationContext);
  const name = use(NavigationRouteContext)?.name;

  useEffect(() => {
    if (!navigation || !name) return undefined;
    if (navigation.isFocused()) report(name);
    return navigation.addListener('focus', () => report(name));
  }, [name, navigation, report]);
}
