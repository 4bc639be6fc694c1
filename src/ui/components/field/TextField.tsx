import { useId } from 'react';

import { Column } from '@ui/primitives/Box';
import type { ColorReference } from '@ui/theme/styleReferences';

import { FormFieldLabel } from '../FormFieldLabel';

import { FieldError } from './FieldError';
import { InputFrame, type InputFrameProps } from './InputFrame';
import { errorProps } from './errorProps';

/** Public props of a form text field. */
export interface TextFieldProps extends Omit<
  InputFrameProps,
  | 'style'
  | 'editable'
  | 'leftIcon'
  | 'ref'
  | 'borderColor'
  | 'focusedBorderColor'
  | 'textColor'
  | 'placeholderColor'
  | 'placeholderTextColor'
> {
  labelText?: string;
  disabled?: boolean;
  /** Shown below the field; also puts it in its error state. */
  errorMessage?: string;
}

interface Props extends TextFieldProps {
  labelColor?: ColorReference;
  /** Border and text color while the field is disabled. */
  disabledColor?: ColorReference;
  focusColor?: ColorReference;
  style?: InputFrameProps['style'];
}

/** A text input with a label above and an error message below. */
export const TextField = ({
  labelText,
  labelColor,
  disabled = false,
  errorMessage,
  disabledColor,
  focusColor = '$primaryBlue',
  ...props
}: Props) => {
  const id = useId();
  const errorId = `${id}-error`;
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
        borderColor={errorMessage ? '$colorError' : (disabledColor ?? '$color.gray4')}
        focusedBorderColor={errorMessage ? '$colorError' : focusColor}
        textColor={disabledColor}
      />
      <FieldError id={errorId} message={errorMessage} />
    </Column>
  );
};
