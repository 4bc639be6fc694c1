import type { PayloadAction } from '@reduxjs/toolkit';

import { PHARMACY_REMINDER_ACTIONS, PHARMACY_REMINDER_STATUSES, type ReminderAction } from '../constants';
import type { MedicationReminder } from '../types/cabinet';

import { update, type ResponseAction, type State } from './caseReducer';

const { SNOOZE } = PHARMACY_REMINDER_ACTIONS;
const { DISMISSED } = PHARMACY_REMINDER_STATUSES;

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

const isSame = (a: MedicationReminder, b: MedicationReminder) =>
  a.medicineClaimId === b.medicineClaimId && a.type === b.type && a.triggerDate === b.triggerDate;

export const reminderReducers = {
  fetchMedicationReminders({ reminders }: State) {
    update(reminders, { medicationRemindersLoading: true, medicationRemindersError: false });
  },
  fetchMedicationRemindersSuccess({ reminders }: State, { payload }: ResponseAction<MedicationReminder[]>) {
    // A response right after a deletion may not include it yet.
    const deleted = reminders.medicationReminders.filter(({ status }) => status === DISMISSED);
    update(reminders, {
      medicationReminders: payload.response.map((reminder) =>
        deleted.some((other) => isSame(other, reminder)) ? { ...reminder, status: DISMISSED } : reminder,
      ),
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
    {
      payload,
    }: PayloadAction<{ reminder: MedicationReminder; daysSnoozed: number; updateAction: ReminderAction }>,
  ) {
    const changed = reminders.medicationReminders.find((other) => isSame(other, payload.reminder));
    if (changed && payload.updateAction !== SNOOZE) changed.status = DISMISSED;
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
