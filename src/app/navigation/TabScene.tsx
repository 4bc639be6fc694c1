import {
  useNavigation,
  useNavigationState,
  useRoute,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { useEffect, type ReactNode } from 'react';

import { identifyFlagContext } from '@core/analytics/featureFlags';
import { launchDarklyUserContext } from '@core/store/contextSelectors';
import { useAppSelector } from '@core/store/hooks';

/** Identifies the member for the feature flags when a tab opens, which also repeats a lost request. */
function useMemberFlags(isActive: boolean): void {
  const context = useAppSelector(launchDarklyUserContext);
  useEffect(() => {
    // After a sign-out there is no member to identify.
    if (isActive && context.user.key) void identifyFlagContext(context);
  }, [context, isActive]);
}

interface TabSceneProps {
  initialParams?: object;
  children: ReactNode;
}

/**
 * Unmounts an inactive tab, so that it restarts at its initial screen. A tab that is only covered (by the
 * post-chat survey) keeps its stack; focus can't distinguish the two cases, so this uses the tab index.
 */
export function TabScene({ initialParams, children }: TabSceneProps) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { key } = useRoute();
  const isActive = useNavigationState((state) => state.routes[state.index].key === key);
  useMemberFlags(isActive);

  useEffect(() => {
    // Navigators apply a params object only once; without a new one, going back would skip the tab's initial
    // screen.
    const { params } = navigation.getState().routes.find((route) => route.key === key) ?? {};
    if (!isActive && params) navigation.replaceParams({ ...initialParams });
  }, [initialParams, isActive, key, navigation]);

  return isActive ? children : null;
}
