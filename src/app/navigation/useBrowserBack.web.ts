import {
  useNavigation,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native';
import { useEffect } from 'react';

/** How many screens and tabs lie behind the current one. */
const stepsBehind = (state?: NavigationState | PartialState<NavigationState>): number => {
  if (state?.index === undefined) return 0;
  const { type, index, routes, history: visited = [] } = state;
  const own = type === 'tab' ? visited.length - 1 : index;
  return own + stepsBehind(routes[index].state);
};

const placeOf = (entry: { step?: number } | null): number => entry?.step ?? 0;

/**
 * The browser's back button does what a phone's does. The session lives in this page's memory, so leaving the page
 * would end it: each step in the application adds an entry to the browser's history, all with the same address.
 */
export function useBrowserBack(): void {
  const navigation = useNavigation() as unknown as NavigationContainerRef<ParamListBase>;

  useEffect(() => {
    let place = placeOf(history.state);

    const addEntries = () => {
      const wanted = stepsBehind(navigation.getRootState());
      while (place < wanted) history.pushState({ step: (place += 1) }, '');
    };

    const follow = ({ state }: PopStateEvent) => {
      const isBack = placeOf(state) < place;
      place = placeOf(state);
      if (!isBack) return;
      const steps = stepsBehind(navigation.getRootState());
      // Nothing lies behind the sign-in screen, whatever a session has left in the history.
      if (steps === 0) return history.go(-place - 1);
      // The last step would lead from the tabs to the sign-in screen beneath them.
      if (steps > 1) navigation.goBack();
      addEntries();
    };

    window.addEventListener('popstate', follow);
    const stopListening = navigation.addListener('state', addEntries);
    return () => {
      window.removeEventListener('popstate', follow);
      stopListening();
    };
  }, [navigation]);
}
