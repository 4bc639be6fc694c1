import { SsoWebView } from '@features/session/sso/entries';
import { Stack } from '@ui/navigation/Stack';

import { FIND_CARE_ROUTE_NAMES } from './routes';
import { FindCare } from './screens/FindCare';
import './texts';

export const FindCareNavigator = () => (
  <Stack.Navigator initialRouteName={FIND_CARE_ROUTE_NAMES.DASHBOARD}>
    <Stack.Screen name={FIND_CARE_ROUTE_NAMES.DASHBOARD} component={FindCare} />
    <Stack.Screen name={FIND_CARE_ROUTE_NAMES.SSO_WEB_VIEW} component={SsoWebView} />
  </Stack.Navigator>
);
