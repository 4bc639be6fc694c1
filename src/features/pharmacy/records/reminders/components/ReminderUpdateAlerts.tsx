import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { DangerAlert } from '@ui/components/DangerAlert';
import { SuccessAlert } from '@ui/components/SuccessAlert';
import { Column } from '@ui/primitives/Box';

import {
  daysReminderSnoozedSelector,
  reminderDismissedErrorSelector,
  reminderDismissedSelector,
  reminderSnoozedErrorSelector,
  reminderSnoozedSelector,
} from '../../../core/selectors/reminders';
import { reminderScreenFocusChanged, resetReminderUpdate } from '../../../core/slice';

/** In ms. */
const alertDuration = 3000;

/** The result of the last snooze or delete. It floats over the list, so that rows don't move under a finger. */
export function ReminderUpdateAlerts() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const snoozed = useAppSelector(reminderSnoozedSelector);
  const days = useAppSelector(daysReminderSnoozedSelector);
  const dismissed = useAppSelector(reminderDismissedSelector);
  const snoozeFailed = useAppSelector(reminderSnoozedErrorSelector);
  const dismissFailed = useAppSelector(reminderDismissedErrorSelector);

  useEffect(() => {
    if (!(snoozed || dismissed || snoozeFailed || dismissFailed)) return undefined;
    const timer = setTimeout(() => dispatch(resetReminderUpdate()), alertDuration);
    return () => clearTimeout(timer);
  }, [dispatch, snoozed, days, dismissed, snoozeFailed, dismissFailed]);
  useFocusEffect(
    useCallback(() => {
      dispatch(reminderScreenFocusChanged(true));
      return () => dispatch(reminderScreenFocusChanged(false));
    }, [dispatch]),
  );

  const closable = { showCloseButton: true, onClosePress: () => dispatch(resetReminderUpdate()) };
  return (
    <Column position="absolute" left={20} right={20} bottom={0} gap={8} style={{ pointerEvents: 'box-none' }}>
      {(snoozed || dismissed) && (
        <SuccessAlert
          {...closable}
          text={
            snoozed
              ? t('screens.pharmacyReminders.snoozeSuccess', { count: days })
              : t('screens.pharmacyReminders.deleteSuccess')
          }
        />
      )}
      {(snoozeFailed || dismissFailed) && (
        <DangerAlert
          {...closable}
          text={
            snoozeFailed
              ? t('screens.pharmacyReminders.snoozeError')
              : t('screens.pharmacyReminders.deleteError')
          }
        />
      )}
    </Column>
  );
}
