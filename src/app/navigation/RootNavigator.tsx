import { PostChatSurvey } from '@features/messages/chat/entries';
import { Login, TokenRefreshFail } from '@features/session/public';
import { modal, Stack } from '@ui/navigation/Stack';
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
      {/* On iOS, any other screen would open behind a modal of the tabs' stacks. */}
      <Stack.Screen name="PostChatSurvey" component={PostChatSurvey} options={modal} />
      <Stack.Screen name="TokenRefreshFail" component={TokenRefreshFail} />
    </Stack.Navigator>
  );
}
