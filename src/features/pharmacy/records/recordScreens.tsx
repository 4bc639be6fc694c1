import { LiveChatNavigator } from '@features/messages/chat/entries';
import { modal, Stack } from '@ui/navigation/Stack';

import { FilterRxByMember } from './cabinet/screens/FilterRxByMember';
import { FilterRxByPrescriber } from './cabinet/screens/FilterRxByPrescriber';
import { PharmacyRx } from './cabinet/screens/PharmacyRx';
import { PrescriptionFilters } from './cabinet/screens/PrescriptionFilters';
import { PharmacyPastClaimDetails } from './pastClaims/screens/PharmacyPastClaimDetails';
import { PharmacyPastClaims } from './pastClaims/screens/PharmacyPastClaims';
import { PharmacyRxDetails } from './prescription/screens/PharmacyRxDetails';
import { PharmacyReminders } from './reminders/screens/PharmacyReminders';
import { ClinicalReviewDetails, ClinicalReviewDocument, ClinicalReviews } from './reviews/public';
import { ClinicalReviewInfoModal } from './reviews/screens/ClinicalReviewInfoModal';
import { SavingsOpportunities } from './savings/screens/SavingsOpportunities';

/** The screens of the pharmacy navigator about the family's prescriptions. */
export const recordScreens = (
  <Stack.Group>
    <Stack.Screen name="PharmacyRx" component={PharmacyRx} />
    <Stack.Screen name="PrescriptionFilters" component={PrescriptionFilters} />
    <Stack.Screen name="FilterRxByMember" component={FilterRxByMember} />
    <Stack.Screen name="FilterRxByPrescriber" component={FilterRxByPrescriber} />
    <Stack.Screen name="PharmacyRxDetails" component={PharmacyRxDetails} />
    <Stack.Screen name="PharmacyPastClaims" component={PharmacyPastClaims} />
    <Stack.Screen name="PharmacyPastClaimDetails" component={PharmacyPastClaimDetails} />
    <Stack.Screen name="PreChatForm" component={LiveChatNavigator} />
    <Stack.Screen name="PharmacyReminders" component={PharmacyReminders} />
    <Stack.Screen name="SavingsOpportunities" component={SavingsOpportunities} />
    <Stack.Screen name="ClinicalReviews" component={ClinicalReviews} />
    <Stack.Screen name="ClinicalReviewDetails" component={ClinicalReviewDetails} />
    <Stack.Screen name="ClinicalReviewDocument" component={ClinicalReviewDocument} />
    <Stack.Screen name="ClinicalReviewInfoModal" component={ClinicalReviewInfoModal} options={modal} />
  </Stack.Group>
);
