import { useAppDispatch, useAppSelector } from '@core/store/hooks';

import {
  medCabNoteErrorSelector,
  medCabNoteLoadingSelector,
  medicationNoteSelector,
  medicationNoteSuccessSelector,
} from '../../core/selectors/cabinet';
import {
  createMedicationNote,
  deleteMedicationNote,
  resetMedicationNoteSuccess,
  setModifyMedicationNoteError,
  updateMedicationNote,
} from '../../core/slice';
import type { MedicationDetailsResponse } from '../../core/types/cabinet';

import type { NotesBottomSheetProps } from './components/NotesBottomSheet';

/** The notes sheet's state and handlers for the medication whose details are given. */
export function useMedicationNote(
  details: MedicationDetailsResponse | undefined,
  { closeSheet, reloadDetails }: { closeSheet: () => void; reloadDetails?: () => void },
): Omit<NotesBottomSheetProps, 'showNotes' | 'setShowNotes'> {
  const dispatch = useAppDispatch();
  // Not the details' first note: that one may have been deleted since they were loaded.
  const note = useAppSelector(medicationNoteSelector);
  const noteId = note?.noteId;
  const { medicineId, _links: links = {} } = details ?? {};
  const canSave = medicineId !== undefined;
  const fail = () => setModifyMedicationNoteError({ error: true });

  return {
    note,
    isSaving: useAppSelector(medCabNoteLoadingSelector),
    hasSuccess: useAppSelector(medicationNoteSuccessSelector),
    hasError: useAppSelector(medCabNoteErrorSelector),
    onCreateNote: (text) =>
      dispatch(
        canSave && links.createNotes
          ? createMedicationNote({ note: text, medicineId, createNoteUrl: links.createNotes.href })
          : fail(),
      ),
    onUpdateNote: (text) =>
      dispatch(
        canSave && noteId && links.updateNotes
          ? updateMedicationNote({ note: text, noteId, medicineId, updateNoteUrl: links.updateNotes.href })
          : fail(),
      ),
    onDeleteNote: () =>
      dispatch(
        canSave && noteId && links.deleteNotes
          ? deleteMedicationNote({ noteId, medicineId, deleteNoteUrl: links.deleteNotes.href })
          : fail(),
      ),
    onCloseError: () => dispatch(setModifyMedicationNoteError({ error: false })),
    onModifySuccess: () => {
      closeSheet();
      // Without the new note's id, the next save would create a second note.
      if (!details?.notes[0]?.noteId || (note && !noteId)) reloadDetails?.();
      dispatch(resetMedicationNoteSuccess());
    },
  };
}
