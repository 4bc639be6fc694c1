import type { Action } from '@reduxjs/toolkit';
import { call, put } from 'redux-saga/effects';

import type { ApiRequest } from '@core/api/httpClient';
import { isSameId, type ServerId } from '@core/api/normalize';
import { createRecentSaves } from '@core/api/recentSaves';
import { showAlert } from '@platform/alerts';
import { i18n } from '@resources/i18n';

import { readMedicationDetails, readNote } from '../responses/cabinet';
import * as actions from '../slice';
import type { MedicationDetailsResponse, MedicationNote } from '../types/cabinet';

import { fail, send, type ActionOf, type Saga } from './effects';

interface NoteRequest extends ApiRequest {
  data: object;
}

const saves = createRecentSaves<{ medication?: string; notes: MedicationNote[] }>();

function keepChange(medication: string, change: (notes: MedicationNote[]) => MedicationNote[]): void {
  saves.add((record) =>
    record.medication === medication ? { medication, notes: change(record.notes) } : record,
  );
}

/** The details with the changes of the note that they may not include yet. `medication` is their URL. */
export function withSavedNotes(
  details: MedicationDetailsResponse,
  medication?: string,
): MedicationDetailsResponse {
  return { ...details, notes: saves.applyTo({ medication, notes: details.notes }).notes };
}

const isMissing = (value: unknown) => value === undefined || value === '';

function* saveNote(
  medication: string,
  link: 'createNotes' | 'updateNotes' | 'deleteNotes',
  request: NoteRequest,
  success: (body: unknown) => Action,
): Saga {
  try {
    if (Object.values(request.data).some(isMissing)) throw new Error('The medication or its note has no id.');
    // Details from before the last change may lack the link.
    const url = request.url ?? readMedicationDetails(yield* send({ url: medication }))._links[link]?.href;
    yield put(success(yield* send({ ...request, url })));
  } catch (error) {
    yield* fail(actions.setModifyMedicationNoteError({ medication }), error);
    // An alert, because the member may have left the notes sheet.
    yield call(showAlert, {
      title: i18n.t('components.notesBottomSheet.techinicalIssue'),
      buttons: [{ text: i18n.t('components.notesBottomSheet.close'), style: 'cancel' }],
    });
  }
}

/** The note in the response, completed with what was sent. */
function savedNote(body: unknown, sent: MedicationNote): MedicationNote {
  const { noteId, note } = readNote(body);
  return { noteId: noteId === '' ? sent.noteId : noteId, note: note || sent.note };
}

/** A note that was just created has no id if the response to its creation had none. */
const mayHaveId = ({ noteId }: MedicationNote, id?: ServerId) => noteId === '' || isSameId(noteId, id);

export function* handleCreateMedicationNote({
  payload: { medication, createNoteUrl, medicineId, note },
}: ActionOf<typeof actions.createMedicationNote>): Saga {
  const request = { method: 'POST', url: createNoteUrl, data: { medicineId, note } };
  yield* saveNote(medication, 'createNotes', request, (body) => {
    const saved = savedNote(body, { noteId: '', note });
    keepChange(medication, (notes) => (notes.length > 0 ? notes : [saved]));
    return actions.createMedicationNoteSuccess({ medication, note: saved });
  });
}

export function* handleUpdateMedicationNote({
  payload: { medication, updateNoteUrl, medicineId, note, noteId },
}: ActionOf<typeof actions.updateMedicationNote>): Saga {
  const request = { method: 'PUT', url: updateNoteUrl, data: { medicineId, note, noteId } };
  yield* saveNote(medication, 'updateNotes', request, (body) => {
    const saved = savedNote(body, { noteId, note });
    keepChange(medication, (notes) => notes.map((old) => (mayHaveId(old, noteId) ? saved : old)));
    return actions.updateMedicationNoteSuccess({ medication, note: saved });
  });
}

export function* handleDeleteMedicationNote({
  payload: { medication, deleteNoteUrl, medicineId, noteId },
}: ActionOf<typeof actions.deleteMedicationNote>): Saga {
  const request = { method: 'DELETE', url: deleteNoteUrl, data: { medicineId, noteId } };
  yield* saveNote(medication, 'deleteNotes', request, () => {
    keepChange(medication, (notes) => notes.filter((old) => !mayHaveId(old, noteId)));
    return actions.deleteMedicationNoteSuccess({ medication, note: null });
  });
}
