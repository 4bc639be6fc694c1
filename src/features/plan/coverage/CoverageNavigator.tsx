import { modal, Stack } from '@ui/navigation/Stack';

import { SpendingNavigator } from '../spending/entries';

import { AccessHopeProgram } from './screens/AccessHopeProgram';
import { Coverage } from './screens/Coverage';
import { CoverageDetail } from './screens/CoverageDetail';
import { CoverageTerms } from './screens/CoverageTerms';
import { KeswinProgram } from './screens/KeswinProgram';

/** The coverage tab. */
export const CoverageNavigator = () => (
  <Stack.Navigator initialRouteName="Coverage">
    <Stack.Screen name="Coverage" component={Coverage} />
    <Stack.Screen name="CoverageDetail" component={CoverageDetail} />
    <Stack.Screen name="CoverageTerms" component={CoverageTerms} options={modal} />
    <Stack.Screen name="Spending" component={SpendingNavigator} />
    <Stack.Screen name="KeswinProgram" component={KeswinProgram} options={modal} />
    <Stack.Screen name="AccessHopeProgram" component={AccessHopeProgram} options={modal} />
  </Stack.Navigator>
);
