import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { trackDialogClickEvent } from '@core/analytics/analytics';
import { ANALYTICS_REMINDERS_TYPES } from '@core/analytics/analyticsTables';
import { useAppDispatch } from '@core/store/hooks';
import { showActionSheet } from '@platform/actionSheet';
import { Dialog } from '@ui/components/Dialog';

import { PHARMACY_REMINDER_ACTIONS, type ReminderAction } from '../../core/constants';
import { resetReminderUpdate, updateMedicationReminderStatus } from '../../core/slice';
import { localTimestamp } from '../../core/transforms/reminders';
import type { MedicationReminder } from '../../core/types/cabinet';

const { CANCEL, CONFIRM, DELETE, SNOOZE } = ANALYTICS_REMINDERS_TYPES;
const snoozeDays = [5, 3, 1] as const;

interface Prompt {
  isSnooze: boolean;
  title: string;
  message: string;
  choices: { title: string; action: () => void }[];
}

const trackChoice = (isSnooze: boolean, callToActionText: string) =>
  trackDialogClickEvent(isSnooze ? SNOOZE : DELETE, CONFIRM, { callToActionText });

/** Asks how long to snooze, or whether to delete: in an action sheet on iOS, and in the returned dialog elsewhere. */
export function useReminderPrompt() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // The prompt outlives `isVisible`, so the dialog keeps its texts while it fades out.
  const [prompt, setPrompt] = useState<Prompt>();
  const [isVisible, setIsVisible] = useState(false);
  const cancelText = t('screens.pharmacyReminders.cancel');

  const ask = useCallback(
    (updateAction: ReminderAction, reminder: MedicationReminder) => {
      const isSnooze = updateAction === PHARMACY_REMINDER_ACTIONS.SNOOZE;
      const choice = (title: string, statusDayCount: number) => ({
        title,
        action: () => {
          // An earlier result must not be taken for this one's.
          dispatch(resetReminderUpdate());
          dispatch(
            updateMedicationReminderStatus({
              reminder,
              updateAction,
              statusDayCount,
              currentTimestamp: localTimestamp(),
            }),
          );
          trackChoice(isSnooze, isSnooze ? `${statusDayCount} days` : DELETE);
        },
      });
      const { choices, ...texts } = isSnooze
        ? {
            title: t('screens.pharmacyReminders.snoozeAlert.title'),
            message: t('screens.pharmacyReminders.snoozeAlert.message'),
            choices: snoozeDays.map((days) =>
              choice(t(`screens.pharmacyReminders.snoozeAlert.remindIn${days}`), days),
            ),
          }
        : {
            title: t('screens.pharmacyReminders.deleteAlert.title'),
            message: t('screens.pharmacyReminders.deleteAlert.message'),
            choices: [choice(t('screens.pharmacyReminders.deleteAlert.delete'), 0)],
          };
      if (showActionSheet) {
        showActionSheet({
          ...texts,
          options: [...choices, { title: cancelText }],
          cancelButtonIndex: choices.length,
        });
      } else {
        setPrompt({ ...texts, choices, isSnooze });
        setIsVisible(true);
      }
    },
    [cancelText, dispatch, t],
  );

  const dialog = prompt && (
    <Dialog
      isVisible={isVisible}
      testID={prompt.isSnooze ? 'snooze-dialog' : 'dismiss-dialog'}
      title={prompt.title}
      description={prompt.message}
      buttons={[
        ...prompt.choices,
        { title: cancelText, action: () => trackChoice(prompt.isSnooze, CANCEL) },
      ].map(({ title, action }) => ({
        label: title,
        onPress: () => {
          if (isVisible) action();
          setIsVisible(false);
        },
      }))}
    />
  );
  return { ask, dialog };
}
