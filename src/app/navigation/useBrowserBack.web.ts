import {
  useNavigation,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native';
import { useEffect } from 'react';

import { backHandlers } from '@platform/backHandler/backHandlers';

/** The number of screens and tabs in the back stack. */
const backStackDepth = (state?: NavigationState | PartialState<NavigationState>): number => {
  if (state?.index === undefined) return 0;
  const { type, index, routes, history: visited = [] } = state;
  const own = type === 'tab' ? visited.length - 1 : index;
  return own + backStackDepth(routes[index].state);
};

const positionOf = (entry: { step?: number } | null): number => entry?.step ?? 0;

/**
 * Makes the browser's back button work like Android's back key: it closes the topmost modal, or else leaves the
 * screen. The session is held in memory and leaving the page would end it, so each screen, tab and modal adds a
 * browser history entry, all with the same URL.
 */
export function useBrowserBack(): void {
  const navigation = useNavigation() as unknown as NavigationContainerRef<ParamListBase>;

  useEffect(() => {
    let position = positionOf(history.state);
    let pendingSteps = 0;
    const depth = () => backStackDepth(navigation.getRootState());

    const addEntries = () => {
      const needed = depth() + backHandlers.count();
      while (position < needed) history.pushState({ step: (position += 1) }, '');
    };

    const goBack = () => {
      const handleBack = backHandlers.latest();
      if (handleBack) handleBack();
      // Ignore the last step, which would go from the tabs back to the sign-in screen.
      else if (depth() > 1) navigation.goBack();
    };

    const onPopState = ({ state }: PopStateEvent) => {
      const distance = positionOf(state) - position;
      position += distance;
      if (distance < 0) {
        // Going back from the sign-in screen leaves the app, skipping history entries left by a session.
        if (depth() + backHandlers.count() === 0) return history.go(-position - 1);
        // Return to the same entry first: browsers skip an entry that was added without a click.
        pendingSteps += 1;
        history.go(-distance);
        return;
      }
      for (; pendingSteps > 0; pendingSteps -= 1) goBack();
    };

    window.addEventListener('popstate', onPopState);
    const unsubscribe = navigation.addListener('state', addEntries);
    const stopListening = backHandlers.listen(addEntries);
    return () => {
      window.removeEventListener('popstate', onPopState);
      unsubscribe();
      stopListening();
    };
  }, [navigation]);
}
