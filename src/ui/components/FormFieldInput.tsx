import type { ColorReference } from '@ui/theme/styleReferences';

import { TextField, type TextFieldProps } from './field/TextField';

interface FormFieldInputProps extends TextFieldProps {
  /** Label, border and text color while the field is disabled. */
  disabledColor?: ColorReference;
  errorLabelColor?: ColorReference;
}

/** A controlled single-line text field. Validation is up to the caller. */
export const FormFieldInput = ({ disabledColor, errorLabelColor, ...props }: FormFieldInputProps) => {
  const color = props.disabled ? disabledColor : undefined;
  return (
    <TextField
      {...props}
      labelColor={(props.errorMessage && errorLabelColor) || color}
      disabledColor={color}
    />
  );
};
