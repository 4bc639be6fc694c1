import { Paragraph } from '@ui/primitives/Paragraph';
import type { ColorReference } from '@ui/theme/styleReferences';

import { InputLabel } from './field/InputLabel';

interface FormFieldLabelProps {
  labelText?: string;
  color?: ColorReference;
  /** The `id` of the labeled field. */
  fieldId?: string;
  testID?: string;
}

export const FormFieldLabel = ({ labelText, color = '$color', fieldId, testID }: FormFieldLabelProps) => (
  <InputLabel fieldId={fieldId}>
    <Paragraph size="$3" fontWeight="700" mb="$1" color={color} testID={testID}>
      {labelText}
    </Paragraph>
  </InputLabel>
);
