import { PostChatSurvey } from '@features/messages/chat/entries';
import { Login, TokenRefreshFail } from '@features/session/public';
import { Stack } from '@ui/navigation/Stack';
import { lazyScreen } from '@ui/navigation/lazyScreen';

import { useBrowserBack } from './useBrowserBack';
import { useDoubleClickGuard } from './useDoubleClickGuard';
import { usePreload } from './usePreload';

/** Loaded lazily, so that the sign-in screen doesn't wait for the tabs. */
const BottomTabNavigator = lazyScreen(async () => (await import('./signedIn')).BottomTabNavigator);

export function RootNavigator() {
  usePreload(BottomTabNavigator.preload);
  useBrowserBack();
  useDoubleClickGuard();
  return (
    <Stack.Navigator initialRouteName="Login" gestureEnabled={false}>
      <Stack.Screen name="Login" component={Login} />
      <Stack.Screen name="BottomTab" component={BottomTabNavigator} />
      {/* Not a modal: on iOS, opening one by itself would dismiss an open file picker, which then never works again. */}
      <Stack.Screen name="PostChatSurvey" component={PostChatSurvey} />
      <Stack.Screen name="TokenRefreshFail" component={TokenRefreshFail} />
    </Stack.Navigator>
  );
}
