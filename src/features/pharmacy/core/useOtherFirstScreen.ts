import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import type { ScreenProps } from '@core/navigation/routes';

type FirstScreen = 'Pharmacy' | 'PharmacyPrimeSso';

/** Replaces the pharmacy tab's first screen, since the tab can open before it is known which one this member gets. */
export function useOtherFirstScreen(
  { replace }: ScreenProps<FirstScreen>['navigation'],
  other: FirstScreen,
  isOther: boolean,
): void {
  useFocusEffect(
    useCallback(() => {
      if (!isOther) return undefined;
      // A navigator that has just mounted saves its first state after the effects of its screens, and would undo this.
      const timer = setTimeout(() => replace(other));
      return () => clearTimeout(timer);
    }, [isOther, other, replace]),
  );
}
