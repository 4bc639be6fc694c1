import { Paragraph } from '@ui/primitives/Paragraph';
import type { ColorReference } from '@ui/theme/styleReferences';

import { TiedLabel } from './field/TiedLabel';

interface FormFieldLabelProps {
  labelText?: string;
  color?: ColorReference;
  /** The `id` of the field that this label names. */
  fieldId?: string;
  testID?: string;
}

export const FormFieldLabel = ({ labelText, color = '$color', fieldId, testID }: FormFieldLabelProps) => (
  <TiedLabel fieldId={fieldId}>
    <Paragraph size="$3" fontWeight="700" mb="$1" color={color} testID={testID}>
      {labelText}
    </Paragraph>
  </TiedLabel>
);
