import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useTheme } from '@ui/theme/ThemeProvider';

import { CLAIMS_ROUTE_NAMES, type ClaimsRoutes } from './routes';
import { ClaimDetail } from './screens/ClaimDetail';
import { ClaimEob } from './screens/ClaimEob';
import { ClaimTerms } from './screens/ClaimTerms';
import { Claims } from './screens/Claims';
import { ClaimsSummary } from './screens/ClaimsSummary';
import { FilterClaimsByDateRange } from './screens/FilterClaimsByDateRange';
import { FilterClaimsByMember } from './screens/FilterClaimsByMember';
import { FilterClaimsByProvider } from './screens/FilterClaimsByProvider';
import { FiltersClaims } from './screens/FiltersClaims';
import './texts';

const Stack = createNativeStackNavigator<ClaimsRoutes>();

/** The claims tab. The Home tab opens it as well, at the list or at one claim. */
export function ClaimNavigator() {
  const { background } = useTheme();
  return (
    <Stack.Navigator
      initialRouteName={CLAIMS_ROUTE_NAMES.CLAIMS}
      screenOptions={{ headerShown: false, contentStyle: { backgroundColor: background } }}
    >
      <Stack.Screen name={CLAIMS_ROUTE_NAMES.CLAIMS} component={Claims} />
      <Stack.Screen name={CLAIMS_ROUTE_NAMES.CLAIMS_SUMMARY} component={ClaimsSummary} />
      <Stack.Screen name={CLAIMS_ROUTE_NAMES.CLAIM_DETAIL} component={ClaimDetail} />
      <Stack.Screen name={CLAIMS_ROUTE_NAMES.CLAIM_EOB} component={ClaimEob} />
      <Stack.Screen
        name={CLAIMS_ROUTE_NAMES.CLAIM_TERMS}
        component={ClaimTerms}
        options={{ presentation: 'modal' }}
      />
      <Stack.Screen name={CLAIMS_ROUTE_NAMES.FILTERS_CLAIMS} component={FiltersClaims} />
      <Stack.Screen
        name={CLAIMS_ROUTE_NAMES.FILTER_CLAIMS_BY_DATE_RANGE}
        component={FilterClaimsByDateRange}
      />
      <Stack.Screen name={CLAIMS_ROUTE_NAMES.FILTER_CLAIMS_BY_MEMBER} component={FilterClaimsByMember} />
      <Stack.Screen name={CLAIMS_ROUTE_NAMES.FILTER_CLAIMS_BY_PROVIDER} component={FilterClaimsByProvider} />
    </Stack.Navigator>
  );
}
