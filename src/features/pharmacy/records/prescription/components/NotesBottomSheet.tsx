import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { showAlert } from '@platform/alerts';
import { askBeforeReload } from '@platform/links';
import { Button } from '@ui/components/Button';
import { IconButton } from '@ui/components/IconButton';
import { LoadingScreen } from '@ui/components/LoadingScreen';
import { SwipeableSheet } from '@ui/components/SwipeableSheet';
import { CloseIcon } from '@ui/icons/CloseIcon';
import { Column, Row } from '@ui/primitives/Box';
import { Heading } from '@ui/primitives/Paragraph';
import { useActiveTheme } from '@ui/theme/ThemeProvider';

import type { MedicationNote } from '../../../core/types/cabinet';

import { NoteField } from './NoteField';

export interface NotesBottomSheetProps {
  showNotes: boolean;
  setShowNotes: (isOpen: boolean) => void;
  note: MedicationNote | null;
  /** What the member wrote before, if it could not be saved. */
  unsavedText?: string;
  isSaving: boolean;
  hasSuccess: boolean;
  onCreateNote: (text: string) => void;
  onUpdateNote: (text: string) => void;
  onDeleteNote: () => void;
  onModifySuccess: () => void;
  onDiscard: () => void;
}

const snapPoints = [94, 75, 50];

/** Writes, changes or deletes a prescription's note. However the sheet is closed, it asks before dropping a draft. */
export function NotesBottomSheet(props: NotesBottomSheetProps) {
  const { showNotes, setShowNotes, note, isSaving, hasSuccess } = props;
  const { t } = useTranslation();
  const savedText = note?.note ?? '';
  const [draft, setDraft] = useState(props.unsavedText);
  const text = draft ?? savedText;
  const isChanged = text !== savedText;
  useEffect(() => (isChanged ? askBeforeReload() : undefined), [isChanged]);
  const title = t('components.notesBottomSheet.notes');

  const onSuccess = useEffectEvent(props.onModifySuccess);
  // The server may have changed the text, for example by trimming it.
  if (hasSuccess && draft !== undefined) setDraft(undefined);
  useEffect(() => {
    if (hasSuccess) onSuccess();
  }, [hasSuccess]);

  const save = () => {
    if (!text) props.onDeleteNote();
    else if (note?.noteId) props.onUpdateNote(text);
    else props.onCreateNote(text);
  };

  const discard = () => {
    setDraft(undefined);
    props.onDiscard();
    setShowNotes(false);
  };
  // An alert also on iOS: an action sheet would keep this sheet's modal open when the session ends.
  const askToDiscard = () =>
    showAlert({
      title: t('components.notesBottomSheet.closeWithoutSavingQuestion'),
      message: t('components.notesBottomSheet.yourChangesWillBeLost'),
      cancelable: true,
      buttons: [
        { text: t('components.notesBottomSheet.closeWithoutSaving'), style: 'destructive', onPress: discard },
        { text: t('components.notesBottomSheet.cancel'), style: 'cancel', isPreferred: true },
      ],
    });

  const close = isChanged ? askToDiscard : discard;
  const { isTextLarge } = useActiveTheme();

  return (
    <SwipeableSheet
      testID="notes-sheet"
      aria-label={title}
      open={showNotes}
      onOpenChange={isSaving ? undefined : close}
      snapPoints={snapPoints}
      dismissOnSnapToBottom
      overlayProps={{ backgroundColor: 'rgba(0,0,0,0.5)' }}
    >
      <Row alignItems="center" px={12}>
        <Row flex={1}>
          <IconButton
            variant="tertiary"
            aria-label={t('components.notesBottomSheet.closeNotes')}
            icon={<CloseIcon />}
            width={44}
            height={44}
            disabled={isSaving}
            opacity={isSaving ? 0.4 : 1}
            onPress={close}
          />
        </Row>
        <Heading fontSize={18} lineHeight={24}>
          {title}
        </Heading>
        <Row flexGrow={1} flexBasis={isTextLarge ? 'auto' : 0} justifyContent="flex-end">
          <Button
            variant="tertiary"
            testID="note-save"
            buttonText={t('components.notesBottomSheet.save')}
            buttonTextProps={{ fontWeight: '700' }}
            disabled={!isChanged || isSaving}
            onPress={save}
          />
        </Row>
      </Row>
      {/* Not `LoadingOverlayModal`: on iOS, it could keep this sheet's modal open when the session ends. */}
      {isSaving ? (
        <Column height={240}>
          <LoadingScreen text={t('components.notesBottomSheet.saving')} />
        </Column>
      ) : (
        <NoteField label={title} text={text} onChangeText={setDraft} />
      )}
    </SwipeableSheet>
  );
}
