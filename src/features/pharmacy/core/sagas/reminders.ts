import { formatISO } from 'date-fns/formatISO';
import { put } from 'redux-saga/effects';

import { RX_RESOURCE_NAME } from '@core/store/resourceNames';

import { PHARMACY_REMINDER_ACTIONS, PHARMACY_REMINDER_STATUSES } from '../constants';
import { readReminders } from '../responses/cabinet';
import * as actions from '../slice';
import type { ReminderUpdate } from '../types/cabinet';

import { fail, load, pharmacyState, rxLink, send, type ActionOf, type Saga } from './effects';

export function* handleFetchMedicationReminders(): Saga {
  const url = yield* rxLink(RX_RESOURCE_NAME.REMINDERS);
  yield* load({
    url,
    params: { dateAndTime: formatISO(new Date()) },
    read: readReminders,
    success: actions.fetchMedicationRemindersSuccess,
    failure: actions.fetchMedicationRemindersError(),
  });
  // The link comes with the cabinet, which requests the reminders again once it has loaded.
  if (!url && (yield* pharmacyState()).api.medicineCabinet.medicationError)
    yield put(actions.fetchMedicineCabinet());
}

export function* handleUpdateMedicationReminderStatus({
  payload,
}: ActionOf<typeof actions.updateMedicationReminderStatus>): Saga {
  const { reminder, updateAction, statusDayCount, currentTimestamp } = payload;
  const { medicineClaimId, triggerDate, type, _links } = reminder;
  const [link, status] =
    updateAction === PHARMACY_REMINDER_ACTIONS.SNOOZE
      ? [_links.snoozeReminder, PHARMACY_REMINDER_STATUSES.SNOOZED]
      : [_links.dismissReminder, PHARMACY_REMINDER_STATUSES.DISMISSED];
  const failure = actions.updateMedicationReminderStatusError({ updateAction });
  if (!link) {
    yield put(failure);
    return;
  }
  try {
    const url = link.href.replace('{requestingTimestamp}', encodeURIComponent(currentTimestamp));
    const data: ReminderUpdate = { medicineClaimId, status, statusDayCount, triggerDate, type };
    yield* send({ method: 'PUT', url, data });
    yield put(actions.updateMedicationReminderStatusSuccess({ daysSnoozed: statusDayCount, updateAction }));
  } catch (error) {
    yield* fail(failure, error);
  }
}
