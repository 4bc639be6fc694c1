import { ClaimNavigator } from '@features/claims/entries';
import { PCPNavigator } from '@features/findcare/entries';
import { MyHealthHistoryNavigator } from '@features/healthhistory/entries';
import { LiveChatNavigator } from '@features/messages/chat/entries';
import { MessageCenterNavigator } from '@features/messages/inbox/entries';
import { IdCardsNavigator } from '@features/plan/idcards/entries';
import { EmployeeAssistanceProgram, Fennory, LearnToLive, Payments } from '@features/plan/programs/entries';
import { Home } from '@features/plan/public';
import { PlanSelection } from '@features/plan/selection/entries';
import { SpendingNavigator } from '@features/plan/spending/entries';
import { PriorAuthReferralsNavigator } from '@features/priorauth/entries';
import { SsoWebView } from '@features/session/sso/entries';
import {
  AccountSettingsNavigator,
  ChangePasswordSettings,
  DemographicSettingsNavigator,
  LanguagePreferences,
  MedicareSupplement,
  PaperlessEnrollmentPopUp,
} from '@features/settings/entries';
import { modal, Stack } from '@ui/navigation/Stack';

/** The Home tab's stack: the dashboard and most of what it opens. */
export const DashboardNavigator = () => (
  <Stack.Navigator initialRouteName="Dashboard">
    <Stack.Screen name="Dashboard" component={Home} />
    <Stack.Screen name="PlanSelection" component={PlanSelection} />
    <Stack.Screen name="IdCardsEntry" component={IdCardsNavigator} />
    <Stack.Screen name="Payments" component={Payments} />
    <Stack.Screen name="Fennory" component={Fennory} />
    <Stack.Screen name="LearnToLive" component={LearnToLive} />
    <Stack.Screen name="EAP" component={EmployeeAssistanceProgram} />
    <Stack.Screen name="PCP" component={PCPNavigator} />
    <Stack.Screen name="ClaimsList" component={ClaimNavigator} />
    <Stack.Screen name="PriorAuthReferralsList" component={PriorAuthReferralsNavigator} />
    <Stack.Screen name="MyHealthHistory" component={MyHealthHistoryNavigator} />
    <Stack.Screen name="Spending" component={SpendingNavigator} />
    <Stack.Screen name="MessageCenter" component={MessageCenterNavigator} />
    <Stack.Screen name="LiveChatEntry" component={LiveChatNavigator} />
    <Stack.Screen name="SsoWebView" component={SsoWebView} />
    <Stack.Screen name="Account" component={AccountSettingsNavigator} />
    <Stack.Screen name="ChangePasswordSettings" component={ChangePasswordSettings} />
    <Stack.Screen name="DemographicSettings" component={DemographicSettingsNavigator} />
    <Stack.Screen name="LanguagePreferences" component={LanguagePreferences} />
    <Stack.Screen name="MedicareSupplement" component={MedicareSupplement} />
    <Stack.Screen name="PaperlessEnrollmentPopUp" component={PaperlessEnrollmentPopUp} options={modal} />
  </Stack.Navigator>
);
