import { useId, type ReactNode, type Ref } from 'react';
import type { TextInputInstance, TextInputProps as NativeProps } from 'react-native';

import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import type { ColorReference } from '@ui/theme/styleReferences';

import { InputFrame } from './field/InputFrame';
import { TiedLabel } from './field/TiedLabel';

interface TextInputProps extends Pick<
  NativeProps,
  | 'value'
  | 'inputMode'
  | 'returnKeyType'
  | 'onSubmitEditing'
  | 'onFocus'
  | 'onBlur'
  | 'maxLength'
  | 'testID'
  | 'autoComplete'
  | 'autoCapitalize'
  | 'autoCorrect'
> {
  label?: string;
  /** Identifies the inner input; the label is tied to it. */
  inputName?: string;
  inputRequired?: boolean;
  onChange: (text: string) => void;
  placeholderText?: string;
  /** Masks what is typed. */
  secured?: boolean;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  borderColor?: ColorReference;
  /** Colours label and frame; the caller writes what is wrong below the field. */
  hasError?: boolean;
  disabled?: boolean;
  ref?: Ref<TextInputInstance>;
}

/** The field of the search and password screens. Its `ref` moves the focus. */
export const TextInput = ({
  label,
  inputName,
  inputRequired = false,
  onChange,
  placeholderText,
  secured = false,
  borderColor = '$color.gray4',
  hasError = false,
  disabled = false,
  testID = 'text-input-field',
  ...props
}: TextInputProps) => {
  const ownId = useId();
  const id = inputName ?? ownId;
  const labelText = `${inputRequired ? '*' : ''}${label ?? ''}`;
  return (
    <Column>
      {labelText !== '' && (
        <TiedLabel fieldId={id}>
          <Paragraph size="$3" fontWeight="700" mb={3} color={hasError ? '$colorError' : '$color'}>
            {labelText}
          </Paragraph>
        </TiedLabel>
      )}
      <InputFrame
        {...props}
        id={id}
        testID={testID}
        aria-label={label || placeholderText}
        aria-disabled={disabled}
        aria-invalid={hasError}
        editable={!disabled}
        placeholder={placeholderText}
        placeholderColor="$searchTextColor"
        secureTextEntry={secured}
        onChangeText={onChange}
        borderColor={hasError ? '$colorError' : borderColor}
      />
    </Column>
  );
};
