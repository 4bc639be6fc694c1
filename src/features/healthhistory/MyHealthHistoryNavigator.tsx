import { modal, Stack } from '@ui/navigation/Stack';

import { MyHealthHistory } from './screens/MyHealthHistory';
import { MyHealthHistoryDoctorVisits } from './screens/MyHealthHistoryDoctorVisits';
import { MyHealthHistorySummary } from './screens/MyHealthHistorySummary';
import { MyHealthHistoryTestResults } from './screens/MyHealthHistoryTestResults';

export const MyHealthHistoryNavigator = () => (
  <Stack.Navigator initialRouteName="MyHealthHistoryScreen">
    <Stack.Screen name="MyHealthHistoryScreen" component={MyHealthHistory} />
    <Stack.Screen name="MyHealthHistorySummary" component={MyHealthHistorySummary} options={modal} />
    <Stack.Screen name="MyHealthHistoryTestResults" component={MyHealthHistoryTestResults} />
    <Stack.Screen name="MyHealthHistoryDoctorVisits" component={MyHealthHistoryDoctorVisits} />
  </Stack.Navigator>
);
