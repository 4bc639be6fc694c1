import { FormFieldTextArea } from '@ui/components/FormFieldTextArea';
import { SwipeableSheetScrollView } from '@ui/components/SwipeableSheetScrollView';
import { Paragraph } from '@ui/primitives/Paragraph';

const maxNoteLength = 5000;

interface NoteFieldProps {
  label: string;
  text: string;
  onChangeText: (text: string) => void;
}

/** The field grows with the note; the scroll view keeps the caret clear of the keyboard. */
export const NoteField = ({ label, text, onChangeText }: NoteFieldProps) => (
  <>
    <Paragraph testID="note-counter" size="$2" textAlign="right" px={20} py={4}>
      {`${text.length}/${maxNoteLength}`}
    </Paragraph>
    <SwipeableSheetScrollView px={20} pt={2}>
      <FormFieldTextArea
        testID="note-input"
        aria-label={label}
        value={text}
        maxLength={maxNoteLength}
        minHeight={240}
        onChangeText={onChangeText}
      />
    </SwipeableSheetScrollView>
  </>
);
