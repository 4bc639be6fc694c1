import { CoverageDetail, CoverageTerms } from '@features/plan/coverage/entries';
import { SsoWebView } from '@features/session/sso/entries';
import { modal, Stack } from '@ui/navigation/Stack';

import { PharmacyHomeGate } from './core/components/PharmacyHomeGate';
import { Pharmacy } from './core/screens/Pharmacy';
import { PharmacyPrimeSso } from './core/screens/PharmacyPrimeSso';
import { PharmacyResources } from './core/screens/PharmacyResources';
import { recordScreens } from './records/recordScreens';
import { searchScreens } from './search/searchScreens';

/** The Pharmacy tab, and the Find Rx tab of pharmacy-only members. Each tab picks its first screen. */
export const PharmacyNavigator = () => (
  <PharmacyHomeGate>
    <Stack.Navigator initialRouteName="Pharmacy">
      <Stack.Screen name="Pharmacy" component={Pharmacy} />
      <Stack.Screen name="PharmacyPrimeSso" component={PharmacyPrimeSso} />
      <Stack.Screen name="PharmacyResources" component={PharmacyResources} />
      <Stack.Screen name="CoverageDetail" component={CoverageDetail} />
      <Stack.Screen name="CoverageTerms" component={CoverageTerms} options={modal} />
      <Stack.Screen name="SsoWebView" component={SsoWebView} />
      {searchScreens}
      {recordScreens}
    </Stack.Navigator>
  </PharmacyHomeGate>
);
