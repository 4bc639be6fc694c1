import type { PayloadAction } from '@reduxjs/toolkit';

import type { MedicationNote } from '../types/cabinet';

import { update, type State } from './caseReducer';

type NoteChange<Fields> = PayloadAction<Fields & { medicineId: number }>;

function startSaving({ api }: State) {
  api.medicineCabinet.medicationNoteLoading = true;
}

function finishSaving({ api }: State, note: MedicationNote | null) {
  update(api.medicineCabinet, {
    currentMedicationNote: note,
    medicationNoteLoading: false,
    medicationNoteSuccess: true,
  });
}

const storeNote = (state: State, { payload }: PayloadAction<MedicationNote>) => finishSaving(state, payload);

export const noteReducers = {
  createMedicationNote: (state: State, _: NoteChange<{ note: string; createNoteUrl: string }>) =>
    startSaving(state),
  updateMedicationNote: (state: State, _: NoteChange<MedicationNote & { updateNoteUrl: string }>) =>
    startSaving(state),
  deleteMedicationNote: (
    state: State,
    _: NoteChange<Pick<MedicationNote, 'noteId'> & { deleteNoteUrl: string }>,
  ) => startSaving(state),
  createMedicationNoteSuccess: storeNote,
  updateMedicationNoteSuccess: storeNote,
  deleteMedicationNoteSuccess: (state: State) => finishSaving(state, null),
  setModifyMedicationNoteError({ api }: State, { payload }: PayloadAction<{ error: boolean }>) {
    update(api.medicineCabinet, { medicationNoteError: payload.error, medicationNoteLoading: false });
  },
  resetMedicationNoteSuccess({ api }: State) {
    api.medicineCabinet.medicationNoteSuccess = false;
  },
};
