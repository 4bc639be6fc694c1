import { usePreventRemove } from '@react-navigation/native';

import { useAppNavigation } from '@core/navigation/routes';

/**
 * Replaces what going back does while `isActive`: the title bar's button, Android's back key, the iOS swipe and the
 * browser's back button. `onBack` gets a function that goes back after all. Other navigation, such as signing out, still
 * removes the screen.
 */
export function useScreenBack(isActive: boolean, onBack: (goBack: () => void) => void): void {
  const navigation = useAppNavigation();
  usePreventRemove(isActive, ({ data: { action } }) => {
    const proceed = () => navigation.dispatch(action);
    if (action.type !== 'GO_BACK' && action.type !== 'POP') return proceed();
    // Once this screen has closed, going back would close the one below.
    onBack(() => navigation.isFocused() && proceed());
  });
}
