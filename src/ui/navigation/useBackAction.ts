import { usePreventRemove } from '@react-navigation/native';

import { useAppNavigation } from '@core/navigation/routes';

/**
 * Replaces what going back does while `isActive`: the title bar's button, Android's back key, the iOS swipe and the
 * browser's back button. Other navigation, such as signing out, still removes the screen.
 */
export function useBackAction(isActive: boolean, onBack: () => void): void {
  const navigation = useAppNavigation();
  usePreventRemove(isActive, ({ data: { action } }) => {
    if (action.type === 'GO_BACK' || action.type === 'POP') onBack();
    else navigation.dispatch(action);
  });
}
