import { LiveChatNavigator } from '@features/messages/chat/entries';
import { modal, Stack } from '@ui/navigation/Stack';

import { IdCardTerms } from './screens/IdCardTerms';
import { IdCards } from './screens/IdCards';
import { OrderIdCards } from './screens/OrderIdCards';

export const IdCardsNavigator = () => (
  <Stack.Navigator initialRouteName="IdCards">
    <Stack.Screen name="IdCards" component={IdCards} />
    <Stack.Screen name="OrderIdCards" component={OrderIdCards} />
    <Stack.Screen name="IdCardTerms" component={IdCardTerms} options={modal} />
    <Stack.Screen name="PreChatForm" component={LiveChatNavigator} />
  </Stack.Navigator>
);
