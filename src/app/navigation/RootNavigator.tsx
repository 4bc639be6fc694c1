import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { ROOT_ROUTE_NAMES } from '@core/navigation/routeNames';
import { Login, TokenRefreshFail } from '@features/session/public';
import { useTheme } from '@ui/theme/ThemeProvider';

import { lazyArea } from './lazyArea';
import { useBrowserBack } from './useBrowserBack';
import { useDoubleClicks } from './useDoubleClicks';
import { useLoadAhead } from './useLoadAhead';

const Stack = createNativeStackNavigator();

/** Nobody sees the tabs before the sign-in, so the sign-in screen doesn't wait for them. */
const TabShell = lazyArea(() => import('./BottomTabNavigator').then((shell) => shell.BottomTabNavigator));

export function RootNavigator() {
  const { background } = useTheme();
  useLoadAhead(TabShell.preload);
  useBrowserBack();
  useDoubleClicks();
  return (
    <Stack.Navigator
      initialRouteName={ROOT_ROUTE_NAMES.LOGIN}
      screenOptions={{
        headerShown: false,
        gestureEnabled: false,
        contentStyle: { backgroundColor: background },
      }}
    >
      <Stack.Screen name={ROOT_ROUTE_NAMES.LOGIN} component={Login} />
      <Stack.Screen name={ROOT_ROUTE_NAMES.BOTTOM_TAB} component={TabShell} />
      <Stack.Screen name={ROOT_ROUTE_NAMES.TOKEN_REFRESH_FAIL} component={TokenRefreshFail} />
    </Stack.Navigator>
  );
}
