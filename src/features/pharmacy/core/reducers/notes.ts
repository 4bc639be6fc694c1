import type { PayloadAction } from '@reduxjs/toolkit';

import type { MedicationNote } from '../types/cabinet';

import { update, type State } from './caseReducer';

/** Names the medication by the URL of its details. */
type OfMedication<Fields = unknown> = PayloadAction<Fields & { medication: string }>;
type NoteChange<Fields> = OfMedication<Fields & { medicineId?: number }>;

function startSaving({ api }: State, { payload }: OfMedication<{ note?: string }>) {
  api.medicineCabinet.unsavedNotes[payload.medication] = { text: payload.note ?? '', isSaving: true };
}

function finishSaving(
  { api: { medicineCabinet } }: State,
  { payload }: OfMedication<{ note: MedicationNote | null }>,
) {
  delete medicineCabinet.unsavedNotes[payload.medication];
  // If the member has opened another medication meanwhile, this must not become its note.
  if (payload.medication === medicineCabinet.medicationDetailsSelection)
    update(medicineCabinet, { currentMedicationNote: payload.note, medicationNoteSuccess: true });
}

export const noteReducers = {
  createMedicationNote: (state: State, action: NoteChange<{ note: string; createNoteUrl?: string }>) =>
    startSaving(state, action),
  updateMedicationNote: (state: State, action: NoteChange<MedicationNote & { updateNoteUrl?: string }>) =>
    startSaving(state, action),
  deleteMedicationNote: (
    state: State,
    action: NoteChange<{ noteId?: MedicationNote['noteId']; deleteNoteUrl?: string }>,
  ) => startSaving(state, action),
  createMedicationNoteSuccess: finishSaving,
  updateMedicationNoteSuccess: finishSaving,
  deleteMedicationNoteSuccess: finishSaving,
  setModifyMedicationNoteError({ api }: State, { payload }: OfMedication) {
    const unsaved = api.medicineCabinet.unsavedNotes[payload.medication];
    if (unsaved) unsaved.isSaving = false;
  },
  discardUnsavedNote({ api }: State, { payload }: OfMedication) {
    delete api.medicineCabinet.unsavedNotes[payload.medication];
  },
  resetMedicationNoteSuccess({ api }: State) {
    api.medicineCabinet.medicationNoteSuccess = false;
  },
};
