import { Stack } from '@ui/navigation/Stack';

import { LiveChat } from './screens/LiveChat';
import { PreChat } from './screens/PreChat';
import './texts';

// A route of the root stack. It shares this chunk, so it is there the moment a chat ends.
export { PostChatSurvey } from './screens/PostChatSurvey';

export const LiveChatNavigator = () => (
  <Stack.Navigator initialRouteName="LiveChat">
    <Stack.Screen name="LiveChat" component={LiveChat} />
    <Stack.Screen name="PreChat" component={PreChat} />
  </Stack.Navigator>
);
