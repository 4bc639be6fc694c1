import { modal, Stack } from '@ui/navigation/Stack';

import { SpendingAccountLanding } from './screens/SpendingAccountLanding';
import { SpendingDetails } from './screens/SpendingDetails';
import { SpendingGlossary } from './screens/SpendingGlossary';
import { SpendingSummary } from './screens/SpendingSummary';
import { SpendingTransactionHistory } from './screens/SpendingTransactionHistory';

/** Mounted as "Spending" in the Home, Claims and Coverage tabs. */
export const SpendingNavigator = () => (
  <Stack.Navigator initialRouteName="SpendingSummary">
    <Stack.Screen name="SpendingAccountLanding" component={SpendingAccountLanding} />
    <Stack.Screen name="SpendingSummary" component={SpendingSummary} />
    <Stack.Screen name="SpendingDetails" component={SpendingDetails} />
    <Stack.Screen name="SpendingGlossary" component={SpendingGlossary} options={modal} />
    <Stack.Screen name="SpendingTransactionHistory" component={SpendingTransactionHistory} />
  </Stack.Navigator>
);
