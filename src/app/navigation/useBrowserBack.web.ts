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

/** Each back press uses one up. More than anybody presses without clicking something in between. */
const entryCount = 10;

/**
 * Makes the browser's back button work like Android's back key: it closes the topmost modal, or else leaves the
 * screen. The session is held in memory and leaving the page would end it, so the app keeps history entries in
 * reserve, all with the same URL.
 */
export function useBrowserBack(): void {
  // Outside of the navigators, this is the container's ref.
  const navigation = useNavigation() as unknown as NavigationContainerRef<ParamListBase>;

  useEffect(() => {
    // Don't count the entries that a restored tab still has: going back to them loads the page again.
    history.replaceState(null, '');
    let position = 0;
    const depth = () => backStackDepth(navigation.getRootState());
    const isAtStart = () => depth() === 0 && !backHandlers.latest();

    const addEntries = () => {
      while (position < entryCount) history.pushState({ step: (position += 1) }, '');
    };

    const goBack = () => {
      const handleBack = backHandlers.latest();
      if (handleBack) handleBack();
      // Ignore the last step, which would go from the tabs back to the sign-in screen.
      else if (depth() > 1) navigation.goBack();
    };

    const onPopState = ({ state }: PopStateEvent) => {
      const isBack = positionOf(state) < position;
      position = positionOf(state);
      if (!isBack) return;
      // Going back from the sign-in screen leaves the app, skipping history entries left by a session.
      if (isAtStart()) return history.go(-position - 1);
      goBack();
      // Firefox skips entries on which nothing was clicked, so a single press may have used them all up.
      if (position === 0) addEntries();
    };

    // Not on a navigation: Chromium skips all entries of a page that adds one without a click. Use the capture phase,
    // since some click handlers stop the event.
    window.addEventListener('click', addEntries, true);
    window.addEventListener('popstate', onPopState);
    return () => {
      window.removeEventListener('click', addEntries, true);
      window.removeEventListener('popstate', onPopState);
    };
  }, [navigation]);
}
