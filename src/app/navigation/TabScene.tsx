import {
  useNavigation,
  useNavigationState,
  useRoute,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { useEffect, type ReactNode } from 'react';

interface TabSceneProps {
  initialParams?: object;
  children: ReactNode;
}

/**
 * A tab that is left loses its stack, so that it starts again at its first screen. One that is only covered, by the
 * survey after a chat, keeps it: focus would not tell the two apart.
 */
export function TabScene({ initialParams, children }: TabSceneProps) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { key } = useRoute();
  const isOpen = useNavigationState((state) => state.routes[state.index].key === key);

  useEffect(() => {
    // Navigators follow the same parameters once only; the way back would lead past the tab's first screen.
    const { params } = navigation.getState().routes.find((route) => route.key === key) ?? {};
    if (!isOpen && params) navigation.replaceParams({ ...initialParams });
  }, [initialParams, isOpen, key, navigation]);

  return isOpen ? children : null;
}
