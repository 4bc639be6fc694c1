import type { Action } from '@reduxjs/toolkit';
import { put } from 'redux-saga/effects';

import type { ApiRequest } from '@core/api/httpClient';

import { readNote } from '../responses/cabinet';
import * as actions from '../slice';
import type { MedicationNote } from '../types/cabinet';

import { fail, pharmacyState, send, type ActionOf, type Saga } from './effects';

function* openMedication(): Saga<string | null> {
  return (yield* pharmacyState()).api.medicineCabinet.medicationDetailsSelection;
}

function* saveNote(request: ApiRequest, success: (body: unknown) => Action): Saga {
  const medication = yield* openMedication();
  try {
    const body = yield* send(request);
    // If the member has opened another medication meanwhile, this must not become its note.
    const isStillOpen = medication === (yield* openMedication());
    yield put(isStillOpen ? success(body) : actions.setModifyMedicationNoteError({ error: false }));
  } catch (error) {
    yield* fail(actions.setModifyMedicationNoteError({ error: true }), error);
  }
}

/** The note in the response, completed with what was sent. */
function savedNote(body: unknown, sent: MedicationNote): MedicationNote {
  const { noteId, note } = readNote(body);
  return { noteId: noteId === '' ? sent.noteId : noteId, note: note || sent.note };
}

export function* handleCreateMedicationNote({
  payload: { createNoteUrl, medicineId, note },
}: ActionOf<typeof actions.createMedicationNote>): Saga {
  yield* saveNote({ method: 'POST', url: createNoteUrl, data: { medicineId, note } }, (body) =>
    actions.createMedicationNoteSuccess(savedNote(body, { noteId: '', note })),
  );
}

export function* handleUpdateMedicationNote({
  payload: { updateNoteUrl, medicineId, note, noteId },
}: ActionOf<typeof actions.updateMedicationNote>): Saga {
  yield* saveNote({ method: 'PUT', url: updateNoteUrl, data: { medicineId, note, noteId } }, (body) =>
    actions.updateMedicationNoteSuccess(savedNote(body, { noteId, note })),
  );
}

export function* handleDeleteMedicationNote({
  payload: { deleteNoteUrl, medicineId, noteId },
}: ActionOf<typeof actions.deleteMedicationNote>): Saga {
  yield* saveNote({ method: 'DELETE', url: deleteNoteUrl, data: { medicineId, noteId } }, () =>
    actions.deleteMedicationNoteSuccess(),
  );
}
