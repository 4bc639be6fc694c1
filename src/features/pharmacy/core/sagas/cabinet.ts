import { put } from 'redux-saga/effects';

import { assembleFeatureLinks } from '@core/api/resourceLinks';
import type { DocumentLinks } from '@core/store/member';
import { RX_RESOURCE_NAME } from '@core/store/resourceNames';

import {
  readDrugInfo,
  readMedicationDetails,
  readMedicineCabinet,
  readRxHistory,
} from '../responses/cabinet';
import * as actions from '../slice';

import { load, pharmacyState, rxLink, type ActionOf, type Saga } from './effects';

export function* handleFetchMedicineCabinet(): Saga {
  const cabinet = yield* load({
    url: yield* rxLink(RX_RESOURCE_NAME.MEDICATION_CABINET_MEDICATIONS),
    read: readMedicineCabinet,
    success: actions.fetchMedicineCabinetSuccess,
    failure: actions.fetchMedicineCabinetError(),
  });
  if (!cabinet) return;
  const first = cabinet.flatMap(({ medications }) => medications).at(0);
  if (!first) return;

  const { resources, resourcesLoading, resourcesError } = yield* pharmacyState();
  // The next successful load of the pharmacy home loads the cabinet again.
  if (resourcesLoading || resourcesError) return;
  // The reminders of the whole family are linked from each medication only.
  const added = assembleFeatureLinks(first._links as DocumentLinks);
  yield put(actions.getPharmacyRxHomeSuccess({ response: { resources: [...resources, ...added] } }));
  yield put(actions.fetchMedicationReminders());
}

export function* handleMedicationDetails({ payload }: ActionOf<typeof actions.fetchMedicationDetails>): Saga {
  yield* load({
    url: payload.medicationDetailsUrl?.href,
    read: readMedicationDetails,
    success: actions.fetchMedicationDetailsSuccess,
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
