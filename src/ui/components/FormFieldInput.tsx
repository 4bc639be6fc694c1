import { type ReactNode, useId } from 'react';
import type { TextInputProps } from 'react-native';

import { Column } from '@ui/primitives/Box';
import type { ColorReference } from '@ui/theme/styleReferences';

import { FormFieldLabel } from './FormFieldLabel';
import { FieldError } from './field/FieldError';
import { InputFrame } from './field/InputFrame';
import { errorProps } from './field/errorProps';

interface FormFieldInputProps extends Omit<TextInputProps, 'style' | 'editable' | 'placeholderTextColor'> {
  labelText?: string;
  disabled?: boolean;
  /** Colour of label, frame and text while the field is disabled. */
  disabledColor?: ColorReference;
  /** Puts the field into its error state and stands below it. */
  errorMessage?: string;
  errorLabelColor?: ColorReference;
  rightIcon?: ReactNode;
}

/** A field for one line of text. The caller owns the text and decides what is wrong with it. */
export const FormFieldInput = ({
  labelText,
  disabled = false,
  disabledColor,
  errorMessage,
  errorLabelColor,
  ...props
}: FormFieldInputProps) => {
  const id = useId();
  const errorId = `${id}-error`;
  const offColor = disabled ? disabledColor : undefined;
  const labelColor = (errorMessage && errorLabelColor) || offColor;
  return (
    <Column>
      {labelText && <FormFieldLabel labelText={labelText} color={labelColor} fieldId={id} />}
      <InputFrame
        id={id}
        aria-label={labelText}
        aria-disabled={disabled}
        editable={!disabled}
        {...errorProps(errorMessage, errorId)}
        {...props}
        borderColor={errorMessage ? '$colorError' : (offColor ?? '$color.gray4')}
        focusedBorderColor={errorMessage ? '$colorError' : '$primaryBlue'}
        textColor={offColor}
      />
      <FieldError id={errorId} message={errorMessage} />
    </Column>
  );
};
