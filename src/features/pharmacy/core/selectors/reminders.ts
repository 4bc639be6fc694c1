import { createSelector } from '@core/store/createSelector';

import { PHARMACY_REMINDER_STATUSES } from '../constants';
import { isSnoozed, processMedicationReminders } from '../transforms/reminders';
import type { MedicationReminder } from '../types/cabinet';

import { fieldsOf } from './fields';

const { DISMISSED } = PHARMACY_REMINDER_STATUSES;

const reminderField = fieldsOf(({ reminders }) => reminders);

const stored = reminderField('medicationReminders');
// Reduced to one per prescription first: dismissing the most urgent reminder hides the others too.
const processed = createSelector([stored], processMedicationReminders);

const notDismissed = (reminders: MedicationReminder[]) =>
  reminders.filter(({ status }) => status !== DISMISSED);
const active = (reminders: MedicationReminder[]) =>
  notDismissed(reminders).filter((reminder) => !isSnoozed(reminder));

export const medicineCabinetRemindersSelector = createSelector([stored], notDismissed);
export const medicineCabinetActiveRemindersSelector = createSelector([stored], active);
export const processedMedicineCabinetRemindersSelector = createSelector([processed], notDismissed);
export const processedMedicineCabinetActiveRemindersSelector = createSelector([processed], active);

export const medicineCabinetRemindersLoadingSelector = reminderField('medicationRemindersLoading');
export const medicineCabinetRemindersErrorSelector = reminderField('medicationRemindersError');
export const showSnoozedRemindersSelector = reminderField('showSnoozedReminders');
export const reminderSnoozedSelector = reminderField('reminderSnoozed');
export const daysReminderSnoozedSelector = reminderField('reminderSnoozedDays');
export const reminderSnoozedErrorSelector = reminderField('reminderSnoozedError');
export const reminderDismissedSelector = reminderField('reminderDismissed');
export const reminderDismissedErrorSelector = reminderField('reminderDismissedError');
