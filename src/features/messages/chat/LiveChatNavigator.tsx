import { Stack } from '@ui/navigation/Stack';

import { LiveChat } from './screens/LiveChat';
import { PreChat } from './screens/PreChat';

// These are mounted at the root. They share this chunk, so they are there the moment a chat starts or ends.
export { ChatWindow } from './components/ChatWindow';
export { PostChatSurvey } from './screens/PostChatSurvey';

export const LiveChatNavigator = () => (
  <Stack.Navigator initialRouteName="LiveChat">
    <Stack.Screen name="LiveChat" component={LiveChat} />
    <Stack.Screen name="PreChat" component={PreChat} />
  </Stack.Navigator>
);
