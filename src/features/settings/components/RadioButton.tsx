import { Column } from '@ui/primitives/Box';

/** Decorative: its row is the control. */
export default function RadioButton({ isChecked }: { isChecked: boolean }) {
  return (
    <Column
      width={20}
      height={20}
      alignItems="center"
      justifyContent="center"
      borderWidth={1}
      borderRadius={10}
      borderColor={isChecked ? '$buttonColor' : '$inputBorderColor'}
    >
      {isChecked && <Column width={12} height={12} borderRadius={6} bg="$buttonColor" />}
    </Column>
  );
}
