import { useAppDispatch, useAppSelector } from '@core/store/hooks';

import {
  medCabNoteErrorSelector,
  medCabNoteLoadingSelector,
  medicationNoteSelector,
  medicationNoteSuccessSelector,
  unsavedNoteOf,
} from '../../core/selectors/cabinet';
import {
  createMedicationNote,
  deleteMedicationNote,
  discardUnsavedNote,
  resetMedicationNoteSuccess,
  updateMedicationNote,
} from '../../core/slice';
import type { MedicationDetailsResponse } from '../../core/types/cabinet';

import type { NotesBottomSheetProps } from './components/NotesBottomSheet';

/** The notes sheet's state and handlers for a medication, named by the URL of its details. */
export function useMedicationNote(
  medication: string,
  details: MedicationDetailsResponse | undefined,
  { closeSheet, reloadDetails }: { closeSheet: () => void; reloadDetails?: () => void },
): Omit<NotesBottomSheetProps, 'showNotes' | 'setShowNotes'> {
  const dispatch = useAppDispatch();
  // Not the details' first note: that one may have been deleted since they were loaded.
  const note = useAppSelector(medicationNoteSelector);
  const hasError = useAppSelector(medCabNoteErrorSelector);
  const noteId = note?.noteId;
  const { medicineId, _links: links = {} } = details ?? {};
  const subject = { medication, medicineId };

  return {
    note,
    unsavedText: useAppSelector(unsavedNoteOf(medication))?.text,
    isSaving: useAppSelector(medCabNoteLoadingSelector),
    hasSuccess: useAppSelector(medicationNoteSuccessSelector),
    onCreateNote: (text) =>
      dispatch(createMedicationNote({ ...subject, note: text, createNoteUrl: links.createNotes?.href })),
    onUpdateNote: (text) =>
      dispatch(
        updateMedicationNote({
          ...subject,
          note: text,
          noteId: noteId ?? '',
          updateNoteUrl: links.updateNotes?.href,
        }),
      ),
    onDeleteNote: () =>
      dispatch(deleteMedicationNote({ ...subject, noteId, deleteNoteUrl: links.deleteNotes?.href })),
    onDiscard: () => {
      // A text that is being saved must stay, in case that fails.
      if (hasError) dispatch(discardUnsavedNote({ medication }));
    },
    onModifySuccess: () => {
      closeSheet();
      // The next save may need what only newer details have: the id and the links of a new note, or the link to create
      // one after a deletion.
      const hadNoNote = !details?.notes[0]?.noteId;
      const lacksId = note !== null && !noteId;
      const lacksCreateLink = note === null && !links.createNotes;
      if (hadNoNote || lacksId || lacksCreateLink) reloadDetails?.();
      dispatch(resetMedicationNoteSuccess());
    },
  };
}
