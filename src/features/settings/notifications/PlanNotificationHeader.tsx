import { useTranslation } from 'react-i18next';

import { SettingsIntro } from '../components/SettingsIntro';

import { PaperlessPicture } from './PaperlessPicture';

export function PlanNotificationHeader() {
  const { t } = useTranslation();
  return (
    <SettingsIntro
      textTestID="plan-notifications"
      picture={<PaperlessPicture width={120} height={120} testID="plan-notifications-image" />}
      title={t('screens.planNotifications.headline')}
      description={t('screens.planNotifications.description')}
    />
  );
}
