import type { PayloadAction } from '@reduxjs/toolkit';

import { PHARMACY_REMINDER_ACTIONS, type ReminderAction } from '../constants';
import type { MedicationReminder } from '../types/cabinet';

import { update, type ResponseAction, type State } from './caseReducer';

const { SNOOZE } = PHARMACY_REMINDER_ACTIONS;

const noUpdate = {
  reminderSnoozed: false,
  reminderSnoozedDays: 0,
  reminderSnoozedError: false,
  reminderDismissed: false,
  reminderDismissedError: false,
};

interface StatusChange {
  reminder: MedicationReminder;
  updateAction: ReminderAction;
  /** The days of a snooze; 0 for a dismissal. */
  statusDayCount: number;
  /** ISO 8601, not URL-encoded. */
  currentTimestamp: string;
}

export const reminderReducers = {
  fetchMedicationReminders({ reminders }: State) {
    update(reminders, { medicationRemindersLoading: true, medicationRemindersError: false });
  },
  fetchMedicationRemindersSuccess({ reminders }: State, { payload }: ResponseAction<MedicationReminder[]>) {
    update(reminders, {
      medicationReminders: payload.response,
      medicationRemindersLoading: false,
      medicationRemindersError: false,
    });
  },
  fetchMedicationRemindersError({ reminders }: State) {
    update(reminders, { medicationRemindersLoading: false, medicationRemindersError: true });
  },

  updateMedicationReminderStatus: (state: State, _: PayloadAction<StatusChange>) => state,
  updateMedicationReminderStatusSuccess(
    { reminders }: State,
    { payload }: PayloadAction<{ daysSnoozed: number; updateAction: ReminderAction }>,
  ) {
    if (!reminders.isReminderScreenOpen) return;
    if (payload.updateAction !== SNOOZE) reminders.reminderDismissed = true;
    else update(reminders, { reminderSnoozed: true, reminderSnoozedDays: payload.daysSnoozed });
  },
  updateMedicationReminderStatusError(
    { reminders }: State,
    { payload }: PayloadAction<{ updateAction: ReminderAction }>,
  ) {
    if (!reminders.isReminderScreenOpen) return;
    reminders[payload.updateAction === SNOOZE ? 'reminderSnoozedError' : 'reminderDismissedError'] = true;
  },
  resetReminderUpdate({ reminders }: State) {
    update(reminders, noUpdate);
  },
  reminderScreenFocusChanged({ reminders }: State, { payload }: PayloadAction<boolean>) {
    update(reminders, { ...noUpdate, isReminderScreenOpen: payload });
  },
  toggleShowSnoozedReminders(
    { reminders }: State,
    { payload }: PayloadAction<{ showSnoozedReminders: boolean }>,
  ) {
    reminders.showSnoozedReminders = payload.showSnoozedReminders;
  },
};
