import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';

import { dateHasPassed } from '@core/utils/dates';

import { PHARMACY_REMINDER_SORT_ORDER, PHARMACY_REMINDER_STATUSES } from '../constants';
import type { MedicationReminder } from '../types/cabinet';

import { equalsIgnoringCase } from './medications';

/** The local time with its offset, because the service decides what is due on the member's day. */
export const localTimestamp = (): string => format(new Date(), "yyyy-MM-dd'T'HH:mm:ss.SSSxxx");

/** The trigger date that a snooze for this many days leads to. */
export const localDateIn = (days: number): string => format(addDays(new Date(), days), 'yyyy-MM-dd');

export const remindersAreForSamePrescription = (a: MedicationReminder, b: MedicationReminder): boolean =>
  a.medicineClaimId === b.medicineClaimId;

export const findMostUrgentReminder = (
  reminders: readonly MedicationReminder[],
): MedicationReminder | undefined =>
  PHARMACY_REMINDER_SORT_ORDER.flatMap((urgent) =>
    reminders.filter(({ type }) => equalsIgnoringCase(type, urgent)),
  ).at(0);

const rankOf = ({ type }: MedicationReminder) =>
  PHARMACY_REMINDER_SORT_ORDER.findIndex((urgent) => equalsIgnoringCase(type, urgent));

/** Sorts in place: by urgency, then latest trigger date, then name. */
export const sortMedicationReminders = (reminders: MedicationReminder[]): MedicationReminder[] =>
  reminders.sort(
    (a, b) =>
      rankOf(a) - rankOf(b) ||
      b.triggerDate.localeCompare(a.triggerDate) ||
      a.medicineName.localeCompare(b.medicineName),
  );

/** One reminder per prescription, the most urgent one, whatever its status. */
export const processMedicationReminders = (reminders: readonly MedicationReminder[]): MedicationReminder[] =>
  sortMedicationReminders(
    reminders.filter((reminder) => {
      const group = reminders.filter((other) => remindersAreForSamePrescription(reminder, other));
      return group.length === 1 || findMostUrgentReminder(group) === reminder;
    }),
  );

/** A snoozed reminder is active again once its trigger date has passed. */
export const isSnoozed = ({ status, triggerDate }: MedicationReminder): boolean =>
  status === PHARMACY_REMINDER_STATUSES.SNOOZED && !dateHasPassed(triggerDate);
