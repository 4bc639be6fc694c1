import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

interface ReadOnlyFieldProps {
  label: string;
  value: string;
  testID?: string;
}

/** A value that is sent with a form but can't be changed. Plain text, so that it wraps and stays readable. */
export const ReadOnlyField = ({ label, value, testID }: ReadOnlyFieldProps) => (
  <Column accessible flexGrow={1} maxWidth="100%" testID={testID}>
    <Paragraph size="$3" fontWeight="700">
      {label}
    </Paragraph>
    <Paragraph>{value || '–'}</Paragraph>
  </Column>
);
