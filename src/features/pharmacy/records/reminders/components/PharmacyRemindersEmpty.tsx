import { useTranslation } from 'react-i18next';

import { ErrorScreen } from '@ui/components/ErrorScreen';
import { RemindersEmptyPicture } from '@ui/pictures/RemindersEmptyPicture';

/** `showActiveHeading`: there are reminders, but all are snoozed and hidden. */
export function PharmacyRemindersEmpty({ showActiveHeading }: { showActiveHeading: boolean }) {
  const { t } = useTranslation();
  return (
    <ErrorScreen
      image={<RemindersEmptyPicture />}
      heading={
        showActiveHeading
          ? t('screens.pharmacyReminders.empty.activeHeading')
          : t('screens.pharmacyReminders.empty.heading')
      }
      text={t('screens.pharmacyReminders.empty.subheading')}
    />
  );
}
