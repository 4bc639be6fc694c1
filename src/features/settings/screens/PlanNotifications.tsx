import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { shallowEqual } from 'react-redux';

import { ANALYTICS_PREFERENCE_CATEGORIES } from '@core/analytics/analyticsTables';
import { Subheading } from '@ui/components/Subheading';

import { PreferencesContent } from '../components/PreferencesContent';
import { SettingsForm } from '../components/SettingsForm';
import { MailOptionsDescription } from '../notifications/MailOptionsDescription';
import { PaperlessNotificationsToggle } from '../notifications/PaperlessNotificationsToggle';
import { PlanNotificationHeader } from '../notifications/PlanNotificationHeader';
import { PlanNotificationOptions } from '../notifications/PlanNotificationOptions';
import { forEveryKind, selectNotificationPreferences } from '../preferences/selectors';
import { notificationKinds, type NotificationPreferences } from '../preferences/types';
import { usePreferences } from '../preferences/usePreferences';
import { usePreferencesForm } from '../preferences/usePreferencesForm';

export function PlanNotifications() {
  const { t } = useTranslation();
  const preferences = usePreferences();
  const stored = selectNotificationPreferences(preferences);
  const [changed, setChanged] = useState<NotificationPreferences>();
  const choices = changed ?? stored;
  const choose = (next: NotificationPreferences) =>
    setChanged(notificationKinds.every((kind) => shallowEqual(next[kind], stored[kind])) ? undefined : next);
  const form = usePreferencesForm({
    category: ANALYTICS_PREFERENCE_CATEGORIES.NOTIFICATION,
    update: changed,
  });

  return (
    <SettingsForm
      form={form}
      screenTitle={t('screens.planNotifications.title')}
      saveLabel={t('screens.planNotifications.save')}
      onRefresh={preferences.reread}
    >
      <PreferencesContent
        preferences={preferences}
        errorHeading={t('screens.planNotifications.troubleLoadingPreferences')}
        errorText={t('screens.planNotifications.errorDescription')}
        testID="PlanNotifications"
      >
        <PlanNotificationHeader />
        <PaperlessNotificationsToggle
          isToggleEnabled={notificationKinds.some((kind) => choices[kind].email || choices[kind].text)}
          handleToggle={(email) => choose(forEveryKind(() => ({ email, text: false })))}
        />
        <Subheading px={20} pt={24} pb={8}>
          {t('screens.planNotifications.selectPreferences')}
        </Subheading>
        {notificationKinds.map((kind) => (
          <PlanNotificationOptions
            key={kind}
            testID={kind}
            title={t(`screens.planNotifications.${kind}.title`)}
            description={t(`screens.planNotifications.${kind}.description`)}
            preferenceType={choices[kind]}
            onPress={(channel) =>
              choose({ ...choices, [kind]: { ...choices[kind], [channel]: !choices[kind][channel] } })
            }
          />
        ))}
        <MailOptionsDescription />
      </PreferencesContent>
    </SettingsForm>
  );
}
