import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useTheme } from '@ui/theme/ThemeProvider';

import { ACCOUNT_SETTINGS_ROUTE_NAMES } from './routes';
import { AccountSettings } from './screens/AccountSettings';

const Stack = createNativeStackNavigator();

export function AccountSettingsNavigator() {
  const { cardBackground } = useTheme();
  return (
    <Stack.Navigator
      screenOptions={{ headerShown: false, contentStyle: { backgroundColor: cardBackground } }}
    >
      <Stack.Screen name={ACCOUNT_SETTINGS_ROUTE_NAMES.ACCOUNT_SETTINGS} component={AccountSettings} />
    </Stack.Navigator>
  );
}
