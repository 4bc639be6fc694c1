import { SsoWebView } from '@features/session/sso/entries';
import { Stack } from '@ui/navigation/Stack';

import { FindCare } from './screens/FindCare';

export const FindCareNavigator = () => (
  <Stack.Navigator initialRouteName="FindCareDashboard">
    <Stack.Screen name="FindCareDashboard" component={FindCare} />
    <Stack.Screen name="SsoWebView" component={SsoWebView} />
  </Stack.Navigator>
);
