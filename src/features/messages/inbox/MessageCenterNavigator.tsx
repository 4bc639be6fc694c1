import { modal, Stack } from '@ui/navigation/Stack';

import { MessageAttachmentError } from './screens/MessageAttachmentError';
import { MessageCenter } from './screens/MessageCenter';
import { MessageDetail } from './screens/MessageDetail';
import { NewMessage } from './screens/NewMessage';

export const MessageCenterNavigator = () => (
  <Stack.Navigator initialRouteName="MessageCenterEntry">
    <Stack.Screen name="MessageCenterEntry" component={MessageCenter} />
    <Stack.Screen name="NewMessage" component={NewMessage} options={modal} />
    <Stack.Screen name="MessageDetail" component={MessageDetail} />
    <Stack.Screen name="AttachmentError" component={MessageAttachmentError} />
  </Stack.Navigator>
);
