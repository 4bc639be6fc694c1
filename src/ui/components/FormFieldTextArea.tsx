import { useId } from 'react';
import type { TextInputProps, TextStyle } from 'react-native';

import { Column, type BoxProps } from '@ui/primitives/Box';

import { FormFieldLabel } from './FormFieldLabel';
import { FieldError } from './field/FieldError';
import { InputFrame } from './field/InputFrame';
import { errorProps } from './field/errorProps';

type Spacing = Pick<BoxProps, 'm' | 'mt' | 'mb' | 'ml' | 'mr' | 'mx' | 'my'>;

interface FormFieldTextAreaProps
  extends Omit<TextInputProps, 'style' | 'editable' | 'multiline' | 'placeholderTextColor'>, Spacing {
  labelText?: string;
  disabled?: boolean;
  errorMessage?: string;
  minHeight?: number;
  textAlignVertical?: TextStyle['textAlignVertical'];
}

/** A field for a text of several lines. */
export const FormFieldTextArea = ({
  labelText,
  disabled = false,
  errorMessage,
  textAlignVertical = 'top',
  m,
  mt,
  mb,
  ml,
  mr,
  mx,
  my,
  ...props
}: FormFieldTextAreaProps) => {
  const id = useId();
  const errorId = `${id}-error`;
  const offColor = disabled ? '$tabBarBackground' : undefined;
  return (
    <Column {...{ m, mt, mb, ml, mr, mx, my }}>
      {labelText && <FormFieldLabel labelText={labelText} color={offColor} fieldId={id} />}
      <InputFrame
        multiline
        id={id}
        aria-label={labelText}
        aria-disabled={disabled}
        editable={!disabled}
        {...errorProps(errorMessage, errorId)}
        {...props}
        style={{ textAlignVertical }}
        borderColor={errorMessage ? '$colorError' : (offColor ?? '$color.gray4')}
        focusedBorderColor={errorMessage ? '$colorError' : (offColor ?? '$primaryBlue')}
        textColor={offColor}
      />
      <FieldError id={errorId} message={errorMessage} />
    </Column>
  );
};
