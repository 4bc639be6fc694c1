import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { DASHBOARD_ROUTE_NAMES } from '@core/navigation/routeNames';
import { Home, PlanSelection } from '@features/plan/public';
import { SsoWebView } from '@features/session/sso/public';
import { useTheme } from '@ui/theme/ThemeProvider';

import { AccountArea, ClaimsArea } from './areas';

const Stack = createNativeStackNavigator();

/** The Home tab's stack: the dashboard and most of what it opens. */
export function DashboardNavigator() {
  const { background } = useTheme();
  return (
    <Stack.Navigator
      initialRouteName={DASHBOARD_ROUTE_NAMES.DASHBOARD}
      screenOptions={{ headerShown: false, contentStyle: { backgroundColor: background } }}
    >
      <Stack.Screen name={DASHBOARD_ROUTE_NAMES.DASHBOARD} component={Home} />
      <Stack.Screen name={DASHBOARD_ROUTE_NAMES.PLAN_SELECTION} component={PlanSelection} />
      <Stack.Screen name={DASHBOARD_ROUTE_NAMES.ACCOUNT} component={AccountArea} />
      <Stack.Screen name={DASHBOARD_ROUTE_NAMES.CLAIMS_LIST} component={ClaimsArea} />
      <Stack.Screen name={DASHBOARD_ROUTE_NAMES.SSO_WEB_VIEW} component={SsoWebView} />
    </Stack.Navigator>
  );
}
