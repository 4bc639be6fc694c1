import type { ColorReference } from '@ui/theme/styleReferences';

import { TextField, type TextFieldProps } from './field/TextField';

interface FormFieldInputProps extends TextFieldProps {
  /** Colour of label, frame and text while the field is disabled. */
  disabledColor?: ColorReference;
  errorLabelColor?: ColorReference;
}

/** A field for one line of text. The caller owns the text and decides what is wrong with it. */
export const FormFieldInput = ({ disabledColor, errorLabelColor, ...props }: FormFieldInputProps) => {
  const offColor = props.disabled ? disabledColor : undefined;
  return (
    <TextField
      {...props}
      labelColor={(props.errorMessage && errorLabelColor) || offColor}
      offColor={offColor}
    />
  );
};
