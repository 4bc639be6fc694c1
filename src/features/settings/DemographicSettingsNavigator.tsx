import { Stack } from '@ui/navigation/Stack';

import { DemographicData } from './screens/DemographicData';
import { DemographicEthnicityOptions } from './screens/DemographicEthnicityOptions';
import { RaceOptions } from './screens/RaceOptions';

export const DemographicSettingsNavigator = () => (
  <Stack.Navigator initialRouteName="DemographicData">
    <Stack.Screen name="DemographicData" component={DemographicData} />
    <Stack.Screen name="DemographicRaceOptions" component={RaceOptions} />
    <Stack.Screen name="DemographicEthnicityOptions" component={DemographicEthnicityOptions} />
  </Stack.Navigator>
);
