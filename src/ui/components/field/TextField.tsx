import { useId } from 'react';

import { Column } from '@ui/primitives/Box';
import type { ColorReference } from '@ui/theme/styleReferences';

import { FormFieldLabel } from '../FormFieldLabel';

import { FieldError } from './FieldError';
import { InputFrame, type InputFrameProps } from './InputFrame';
import { errorProps } from './errorProps';

/** What the caller of a text field of a form decides. */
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
  /** Puts the field into its error state and stands below it. */
  errorMessage?: string;
}

interface Props extends TextFieldProps {
  labelColor?: ColorReference;
  /** Colour of frame and text while the field is disabled. */
  offColor?: ColorReference;
  focusColor?: ColorReference;
  style?: InputFrameProps['style'];
}

/** A text input with its label above and what is wrong with it below. */
export const TextField = ({
  labelText,
  labelColor,
  disabled = false,
  errorMessage,
  offColor,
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
        borderColor={errorMessage ? '$colorError' : (offColor ?? '$color.gray4')}
        focusedBorderColor={errorMessage ? '$colorError' : focusColor}
        textColor={offColor}
      />
      <FieldError id={errorId} message={errorMessage} />
    </Column>
  );
};
