import { useTranslation } from 'react-i18next';

import { useAppNavigation } from '@core/navigation/routes';
import { NudgeCard } from '@ui/components/NudgeCard';

import type { MedicationReminder } from '../../../core/types/cabinet';
import { PHARMACY_ROUTE_NAMES } from '../../../routes';

interface PharmacyRemindersBannerProps {
  /** The active reminders. */
  reminders?: readonly MedicationReminder[];
  loading: boolean;
  error: boolean;
}

/** The landing's entry to the reminders. Fills the available width. */
export function PharmacyRemindersBanner({ reminders, loading, error }: PharmacyRemindersBannerProps) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  if (error || loading || !reminders) return null;
  const count = reminders.length;
  const content =
    count > 0
      ? ({
          headline: t('screens.pharmacy.pharmacyReminders.title', { count }),
          text: t('screens.pharmacy.pharmacyReminders.description'),
          highlightColor: '$orange',
        } as const)
      : ({
          headline: t('screens.pharmacy.pharmacyReminders.empty.title'),
          text: t('screens.pharmacy.pharmacyReminders.empty.description'),
          highlightColor: '$primaryBlue',
        } as const);
  return (
    <NudgeCard
      {...content}
      highlight
      testID="pharmacy-reminders-card"
      onPress={() => navigation.navigate(PHARMACY_ROUTE_NAMES.PHARMACY_REMINDERS)}
    />
  );
}
