import { LiveChatNavigator } from '@features/messages/chat/entries';
import { ContactUs } from '@features/messages/contact/entries';
import { Stack } from '@ui/navigation/Stack';

import { ContactInformationEditEmail } from './contact/ContactInformationEditEmail';
import { ContactInformationEditMobilePhone } from './contact/ContactInformationEditMobilePhone';
import { ContactInformationEditPrimaryPhone } from './contact/ContactInformationEditPrimaryPhone';
import { ContactInformationSettings } from './contact/ContactInformationSettings';
import { ContactInformationVerifyEmail } from './contact/ContactInformationVerifyEmail';
import { MarketingOptIn } from './marketing/MarketingOptIn';
import { AccountSettings } from './menu/AccountSettings';
import { PlanNotifications } from './notifications/PlanNotifications';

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
