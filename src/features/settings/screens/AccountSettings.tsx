import { useTranslation } from 'react-i18next';

import { useFeedbackManager } from '@core/analytics/feedback';
import type { ScreenProps } from '@core/navigation/routes';
import { useAppSelector } from '@core/store/hooks';
import { useMarketingOptInSelector } from '@core/store/userSelectors';
import { openExternalApp } from '@core/utils/deviceLinks';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ListItem } from '@ui/components/ListItem';

import { LogoutButton } from '../menu/LogoutButton';
import { legalLinks } from '../menu/legalLinks';
import { usePlanRegion } from '../menu/usePlanRegion';
import { ACCOUNT_SETTINGS_ROUTE_NAMES } from '../routes';

export function AccountSettings({ navigation }: ScreenProps<'AccountSettings'>) {
  const { t } = useTranslation();
  const { showFeedbackForm } = useFeedbackManager();
  const offersMarketingOptIn = useAppSelector(useMarketingOptInSelector);
  const planRegion = usePlanRegion();

  return (
    <BaseScreen screenTitle={t('screens.account.title')} disableRefresh>
      <ListItem isHeadline title={t('screens.account.accountSettings')} />
      <ListItem
        firstInGroup
        title={t('screens.account.contactInformation')}
        onPress={() => navigation.navigate(ACCOUNT_SETTINGS_ROUTE_NAMES.CONTACT_INFORMATION_SETTINGS)}
      />
      <ListItem
        title={t('screens.account.planNotifications')}
        onPress={() => navigation.navigate(ACCOUNT_SETTINGS_ROUTE_NAMES.PLAN_NOTIFICATIONS)}
      />
      <ListItem
        title={t('screens.account.languagePreferences')}
        testId="language-preferences-card"
        onPress={() => navigation.navigate('LanguagePreferences')}
      />
      <ListItem
        title={t('screens.account.demographicData')}
        testId="demographic-settings-card"
        onPress={() => navigation.navigate('DemographicSettings')}
      />
      {offersMarketingOptIn ? (
        <ListItem
          title={t('screens.account.marketingSalesOptIn')}
          onPress={() => navigation.navigate(ACCOUNT_SETTINGS_ROUTE_NAMES.MARKETING_OPT_IN)}
        />
      ) : null}

      <ListItem isHeadline title={t('screens.account.security')} />
      <ListItem
        firstInGroup
        title={t('screens.account.changePassword')}
        onPress={() => navigation.navigate('ChangePasswordSettings')}
      />

      <ListItem isHeadline title={t('screens.account.helpAndSupport')} />
      <ListItem
        firstInGroup
        title={t('screens.account.leaveAppFeedback')}
        testId="account-settings-leave-feedback"
        onPress={showFeedbackForm}
      />
      <ListItem
        title={t('screens.account.contactUs')}
        onPress={() => navigation.navigate(ACCOUNT_SETTINGS_ROUTE_NAMES.CONTACT_US)}
      />

      <ListItem isHeadline title={t('screens.account.legalAndPolicies')} />
      {legalLinks(planRegion).map(({ title, url, testId }, index) => (
        <ListItem
          key={title}
          isExternalLink
          firstInGroup={index === 0}
          title={t(title)}
          testId={testId}
          onPress={() => void openExternalApp(url)}
        />
      ))}
      <ListItem
        title={t('screens.account.medicareSupplementInsurancePlan')}
        testId="medicare-supplement-card"
        onPress={() => navigation.navigate('MedicareSupplement')}
      />

      <LogoutButton />
    </BaseScreen>
  );
}
