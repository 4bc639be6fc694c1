import { modal, Stack } from '@ui/navigation/Stack';

import { PriorAuthFilters } from './screens/PriorAuthFilters';
import { PriorAuthReferralDetails } from './screens/PriorAuthReferralDetails';
import { PriorAuthReferralFilterByDateRange } from './screens/PriorAuthReferralFilterByDateRange';
import { PriorAuthReferralFilterByMember } from './screens/PriorAuthReferralFilterByMember';
import { PriorAuthReferralFilterByProvider } from './screens/PriorAuthReferralFilterByProvider';
import { PriorAuthReferrals } from './screens/PriorAuthReferrals';
import { PriorAuthTerms } from './screens/PriorAuthTerms';
import { ReferralFilters } from './screens/ReferralFilters';

/** Prior authorizations and referrals. Both the Home tab and the claims tab mount it. */
export const PriorAuthReferralsNavigator = () => (
  <Stack.Navigator initialRouteName="PriorAuthReferrals">
    <Stack.Screen name="PriorAuthReferrals" component={PriorAuthReferrals} />
    <Stack.Screen name="PriorAuthReferralDetails" component={PriorAuthReferralDetails} />
    <Stack.Screen name="PriorAuthTerms" component={PriorAuthTerms} options={modal} />
    <Stack.Screen name="PriorAuthFilters" component={PriorAuthFilters} />
    <Stack.Screen name="ReferralFilters" component={ReferralFilters} />
    <Stack.Screen name="PriorAuthReferralFilterByDateRange" component={PriorAuthReferralFilterByDateRange} />
    <Stack.Screen name="PriorAuthReferralFilterByMember" component={PriorAuthReferralFilterByMember} />
    <Stack.Screen name="PriorAuthReferralFilterByProvider" component={PriorAuthReferralFilterByProvider} />
  </Stack.Navigator>
);
