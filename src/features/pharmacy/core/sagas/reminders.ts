import { call, put } from 'redux-saga/effects';

import { createRecentSaves } from '@core/api/recentSaves';
import { RX_RESOURCE_NAME } from '@core/store/resourceNames';
import { i18n } from '@resources/i18n';
import { showToast, type ToastOptions } from '@ui/components/showToast';

import { PHARMACY_REMINDER_ACTIONS, PHARMACY_REMINDER_STATUSES } from '../constants';
import { readReminders } from '../responses/cabinet';
import * as actions from '../slice';
import { localDateIn, localTimestamp } from '../transforms/reminders';
import type { MedicationReminder, ReminderUpdate } from '../types/cabinet';

import { fail, load, pharmacyState, rxLink, send, type ActionOf, type Saga } from './effects';

const saves = createRecentSaves<MedicationReminder[]>();

export function* handleFetchMedicationReminders(): Saga {
  const url = yield* rxLink(RX_RESOURCE_NAME.REMINDERS);
  yield* load({
    url,
    params: { dateAndTime: localTimestamp() },
    read: readReminders,
    success: ({ response }) => actions.fetchMedicationRemindersSuccess({ response: saves.applyTo(response) }),
    failure: actions.fetchMedicationRemindersError(),
  });
  // The cabinet may link them. It requests the reminders again once it has loaded.
  if (!url && (yield* pharmacyState()).api.medicineCabinet.medicationError)
    yield put(actions.fetchMedicineCabinet());
}

/** A prescription can have an earlier reminder of the same type, which has another trigger date. */
const isSameReminder = (a: MedicationReminder, b: MedicationReminder) =>
  a.medicineClaimId === b.medicineClaimId && a.type === b.type && a.triggerDate === b.triggerDate;

/** For a member who has left the reminders screen, which otherwise shows the result. */
function* showResultElsewhere(type: ToastOptions['type'], drugName: string, result: string): Saga {
  if ((yield* pharmacyState()).reminders.isReminderScreenOpen) return;
  yield call(showToast, { type, text2: [drugName, result].filter(Boolean).join(': '), autoHide: true });
}

export function* handleUpdateMedicationReminderStatus({
  payload,
}: ActionOf<typeof actions.updateMedicationReminderStatus>): Saga {
  const { reminder, updateAction, statusDayCount } = payload;
  const { medicineClaimId, triggerDate, type, medicineName, _links } = reminder;
  const isSnooze = updateAction === PHARMACY_REMINDER_ACTIONS.SNOOZE;
  const [link, status, change] = isSnooze
    ? ([_links.snoozeReminder, PHARMACY_REMINDER_STATUSES.SNOOZED, 'snooze'] as const)
    : ([_links.dismissReminder, PHARMACY_REMINDER_STATUSES.DISMISSED, 'delete'] as const);
  const failure = actions.updateMedicationReminderStatusError({ updateAction });
  if (!link) {
    yield put(failure);
    return;
  }
  try {
    const url = link.href.replace('{requestingTimestamp}', encodeURIComponent(payload.currentTimestamp));
    const data: ReminderUpdate = { medicineClaimId, status, statusDayCount, triggerDate, type };
    yield* send({ method: 'PUT', url, data });
    const updated = { status, triggerDate: isSnooze ? localDateIn(statusDayCount) : triggerDate };
    const update = (list: MedicationReminder[]) =>
      list.map((other) => (isSameReminder(other, reminder) ? { ...other, ...updated } : other));
    saves.add(update);
    const { medicationReminders } = (yield* pharmacyState()).reminders;
    yield put(actions.fetchMedicationRemindersSuccess({ response: update(medicationReminders) }));
    yield put(actions.updateMedicationReminderStatusSuccess({ daysSnoozed: statusDayCount, updateAction }));
    const result = i18n.t(`screens.pharmacyReminders.${change}Success`, { count: statusDayCount });
    yield* showResultElsewhere('successToast', medicineName, result);
  } catch (error) {
    yield* fail(failure, error);
    yield* showResultElsewhere('error', medicineName, i18n.t(`screens.pharmacyReminders.${change}Error`));
  }
}
