import { LiveChatNavigator } from '@features/messages/chat/entries';
import {
  ClinicalReviewDetails,
  ClinicalReviewDocument,
  ClinicalReviews,
} from '@features/pharmacy/records/entries';
import { SpendingNavigator } from '@features/plan/spending/entries';
import {
  PriorAuthFilters,
  PriorAuthReferralFilterByDateRange,
  PriorAuthReferralFilterByMember,
  PriorAuthReferralFilterByProvider,
  PriorAuthReferralsNavigator,
  RecommendedClinicalReviewDetails,
  RecommendedClinicalReviews,
} from '@features/priorauth/entries';
import { modal, Stack } from '@ui/navigation/Stack';

import { ClaimDetail } from './screens/ClaimDetail';
import { ClaimEob } from './screens/ClaimEob';
import { ClaimTerms } from './screens/ClaimTerms';
import { Claims } from './screens/Claims';
import { ClaimsSummary } from './screens/ClaimsSummary';
import { FilterClaimsByDateRange } from './screens/FilterClaimsByDateRange';
import { FilterClaimsByMember } from './screens/FilterClaimsByMember';
import { FilterClaimsByProvider } from './screens/FilterClaimsByProvider';
import { FiltersClaims } from './screens/FiltersClaims';

/** The claims tab. The Home tab mounts it too, to open the list or a single claim. */
export const ClaimNavigator = () => (
  <Stack.Navigator initialRouteName="Claims">
    <Stack.Screen name="Claims" component={Claims} />
    <Stack.Screen name="ClaimsSummary" component={ClaimsSummary} />
    <Stack.Screen name="ClaimDetail" component={ClaimDetail} />
    <Stack.Screen name="ClaimEob" component={ClaimEob} />
    <Stack.Screen name="ClaimTerms" component={ClaimTerms} options={modal} />
    <Stack.Screen name="PreChatForm" component={LiveChatNavigator} />
    <Stack.Screen name="Spending" component={SpendingNavigator} />
    <Stack.Screen name="ClinicalReviews" component={ClinicalReviews} />
    <Stack.Screen name="ClinicalReviewDetails" component={ClinicalReviewDetails} />
    <Stack.Screen name="ClinicalReviewDocument" component={ClinicalReviewDocument} />
    <Stack.Screen name="FiltersClaims" component={FiltersClaims} />
    <Stack.Screen name="FilterClaimsByDateRange" component={FilterClaimsByDateRange} />
    <Stack.Screen name="FilterClaimsByMember" component={FilterClaimsByMember} />
    <Stack.Screen name="FilterClaimsByProvider" component={FilterClaimsByProvider} />
    <Stack.Screen name="PriorAuthReferralsList" component={PriorAuthReferralsNavigator} />
    <Stack.Screen name="RecommendedClinicalReviews" component={RecommendedClinicalReviews} />
    <Stack.Screen name="RecommendedClinicalReviewDetails" component={RecommendedClinicalReviewDetails} />
    <Stack.Screen name="PriorAuthFilters" component={PriorAuthFilters} />
    <Stack.Screen name="PriorAuthReferralFilterByDateRange" component={PriorAuthReferralFilterByDateRange} />
    <Stack.Screen name="PriorAuthReferralFilterByMember" component={PriorAuthReferralFilterByMember} />
    <Stack.Screen name="PriorAuthReferralFilterByProvider" component={PriorAuthReferralFilterByProvider} />
  </Stack.Navigator>
);
