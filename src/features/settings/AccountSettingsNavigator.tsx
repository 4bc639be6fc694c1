import { Stack } from '@ui/navigation/Stack';

import { AccountSettings } from './screens/AccountSettings';

export const AccountSettingsNavigator = () => (
  <Stack.Navigator background="cardBackground">
    <Stack.Screen name="AccountSettings" component={AccountSettings} />
  </Stack.Navigator>
);
