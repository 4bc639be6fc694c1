import { put } from 'redux-saga/effects';

import { RX_RESOURCE_NAME } from '@core/store/resourceNames';

import {
  readDrugInfo,
  readMedicationDetails,
  readMedicineCabinet,
  readRxHistory,
} from '../responses/cabinet';
import * as actions from '../slice';

import { load, rxLink, type ActionOf, type Saga } from './effects';
import { withSavedNotes } from './notes';

export function* handleFetchMedicineCabinet(): Saga {
  const cabinet = yield* load({
    url: yield* rxLink(RX_RESOURCE_NAME.MEDICATION_CABINET_MEDICATIONS),
    read: readMedicineCabinet,
    success: actions.fetchMedicineCabinetSuccess,
    failure: actions.fetchMedicineCabinetError(),
  });
  if (cabinet?.some(({ medications }) => medications.length > 0))
    yield put(actions.fetchMedicationReminders());
}

export function* handleMedicationDetails({ payload }: ActionOf<typeof actions.fetchMedicationDetails>): Saga {
  const url = payload.medicationDetailsUrl?.href;
  yield* load({
    url,
    read: readMedicationDetails,
    success: ({ response }) =>
      actions.fetchMedicationDetailsSuccess({ response: withSavedNotes(response, url) }),
    failure: actions.fetchMedicationDetailsError(),
  });
}

export function* handleGetDrugInfo({ payload }: ActionOf<typeof actions.fetchMedicationDrugInfo>): Saga {
  yield* load({
    url: payload.drugInfoUrl?.href,
    read: readDrugInfo,
    success: actions.fetchMedicationDrugInfoSuccess,
    failure: actions.fetchMedicationDrugInfoError(),
  });
}

export function* handleGetRxHistory({ payload }: ActionOf<typeof actions.getRxHistory>): Saga {
  yield* load({
    url: payload.rxHistoryUrl,
    read: readRxHistory,
    success: actions.getRxHistorySuccess,
    failure: actions.getRxHistoryError(),
  });
}
