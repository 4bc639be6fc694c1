import {
  useNavigation,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native';
import { useEffect } from 'react';

/** The number of screens and tabs in the back stack. */
const backStackDepth = (state?: NavigationState | PartialState<NavigationState>): number => {
  if (state?.index === undefined) return 0;
  const { type, index, routes, history: visited = [] } = state;
  const own = type === 'tab' ? visited.length - 1 : index;
  return own + backStackDepth(routes[index].state);
};

const positionOf = (entry: { step?: number } | null): number => entry?.step ?? 0;

/**
 * Makes the browser's back button work like the native one. The session is held in memory and leaving the
 * page would end it, so each navigation step pushes a browser history entry, all with the same URL.
 */
export function useBrowserBack(): void {
  const navigation = useNavigation() as unknown as NavigationContainerRef<ParamListBase>;

  useEffect(() => {
    let position = positionOf(history.state);

    const addEntries = () => {
      const depth = backStackDepth(navigation.getRootState());
      while (position < depth) history.pushState({ step: (position += 1) }, '');
    };

    const onPopState = ({ state }: PopStateEvent) => {
      const isBack = positionOf(state) < position;
      position = positionOf(state);
      if (!isBack) return;
      const steps = backStackDepth(navigation.getRootState());
      // Going back from the sign-in screen leaves the app, skipping history entries left by a session.
      if (steps === 0) return history.go(-position - 1);
      // Ignore the last step, which would go from the tabs back to the sign-in screen.
      if (steps > 1) navigation.goBack();
      addEntries();
    };

    window.addEventListener('popstate', onPopState);
    const unsubscribe = navigation.addListener('state', addEntries);
    return () => {
      window.removeEventListener('popstate', onPopState);
      unsubscribe();
    };
  }, [navigation]);
}
