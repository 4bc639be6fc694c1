import { SsoWebView } from '@features/session/sso/entries';
import { Stack } from '@ui/navigation/Stack';

import { Pharmacy } from './core/screens/Pharmacy';
import './core/texts';
import { searchScreens } from './search/searchScreens';

/** The Pharmacy tab, and the Find Rx tab of pharmacy-only members. Each tab picks its first screen. */
export const PharmacyNavigator = () => (
  <Stack.Navigator initialRouteName="Pharmacy">
    <Stack.Screen name="Pharmacy" component={Pharmacy} />
    <Stack.Screen name="SsoWebView" component={SsoWebView} />
    {searchScreens}
  </Stack.Navigator>
);
