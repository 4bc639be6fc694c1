import type { CommonActions, NavigationAction, NavigationState, Router } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';

import type { AppRoutes, RouteName } from '@core/navigation/routes';

import { useTheme } from '../theme/ThemeProvider';

const NativeStack = createNativeStackNavigator<AppRoutes>();

type NavigateAction = Extract<CommonActions.Action, { type: 'NAVIGATE' }>;
const isNavigate = (action: NavigationAction): action is NavigateAction => action.type === 'NAVIGATE';

/** `navigate` goes back to a screen that is already on the stack. Use `push` for a second copy. */
const popToExisting = <State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) =>
    router.getStateForAction(
      state,
      isNavigate(action) ? { ...action, payload: { ...action.payload, pop: true } } : action,
      options,
    ),
});

interface NavigatorProps {
  initialRouteName?: RouteName;
  /** The theme color behind the screens. */
  background?: 'background' | 'cardBackground';
  gestureEnabled?: boolean;
  children: ReactNode;
}

function Navigator({ background = 'background', gestureEnabled, ...props }: NavigatorProps) {
  const backgroundColor = useTheme()[background];
  return (
    <NativeStack.Navigator
      {...props}
      UNSTABLE_router={popToExisting}
      screenOptions={{ headerShown: false, gestureEnabled, contentStyle: { backgroundColor } }}
    />
  );
}

/** The stack navigator of every area. It has no header, because `BaseScreen` renders the title bar. */
export const Stack = { Navigator, Screen: NativeStack.Screen, Group: NativeStack.Group };

/** `options` of a screen that is presented as a modal. */
export const modal = { presentation: 'modal' } as const;
