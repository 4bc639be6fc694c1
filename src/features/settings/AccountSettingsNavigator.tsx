import { LiveChatNavigator } from '@features/messages/chat/entries';
import { ContactUs } from '@features/messages/contact/entries';
import { Stack } from '@ui/navigation/Stack';

import { AccountSettings } from './screens/AccountSettings';
import { ContactInformationEditEmail } from './screens/ContactInformationEditEmail';
import { ContactInformationEditMobilePhone } from './screens/ContactInformationEditMobilePhone';
import { ContactInformationEditPrimaryPhone } from './screens/ContactInformationEditPrimaryPhone';
import { ContactInformationSettings } from './screens/ContactInformationSettings';
import { ContactInformationVerifyEmail } from './screens/ContactInformationVerifyEmail';
import { MarketingOptIn } from './screens/MarketingOptIn';
import { PlanNotifications } from './screens/PlanNotifications';

export const AccountSettingsNavigator = () => (
  <Stack.Navigator initialRouteName="AccountSettings" background="cardBackground">
    <Stack.Screen name="AccountSettings" component={AccountSettings} />
    <Stack.Screen name="ContactInformationSettings" component={ContactInformationSettings} />
    <Stack.Screen name="ContactInformationEditMobilePhone" component={ContactInformationEditMobilePhone} />
    <Stack.Screen name="ContactInformationEditPrimaryPhone" component={ContactInformationEditPrimaryPhone} />
    <Stack.Screen name="ContactInformationEditEmail" component={ContactInformationEditEmail} />
    <Stack.Screen name="ContactInformationVerifyEmail" component={ContactInformationVerifyEmail} />
    <Stack.Screen name="PlanNotifications" component={PlanNotifications} />
    <Stack.Screen name="ContactUs" component={ContactUs} />
    <Stack.Screen name="LiveChatEntry" component={LiveChatNavigator} />
    <Stack.Screen name="MarketingOptIn" component={MarketingOptIn} />
  </Stack.Navigator>
);
