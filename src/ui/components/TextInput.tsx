import { useId, type ReactNode, type Ref } from 'react';
import type { TextInputInstance, TextInputProps as NativeProps } from 'react-native';

import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import type { ColorReference } from '@ui/theme/styleReferences';

import { InputFrame } from './field/InputFrame';
import { InputLabel } from './field/InputLabel';

interface TextInputProps extends Pick<
  NativeProps,
  | 'value'
  | 'inputMode'
  | 'returnKeyType'
  | 'onSubmitEditing'
  | 'onFocus'
  | 'onBlur'
  | 'maxLength'
  | 'style'
  | 'testID'
  | 'autoComplete'
  | 'autoFocus'
  | 'autoCapitalize'
  | 'autoCorrect'
> {
  label?: string;
  /** ID of the inner input, used to associate the label. */
  inputName?: string;
  inputRequired?: boolean;
  onChange: (text: string) => void;
  placeholderText?: string;
  /** Masks what is typed. */
  secured?: boolean;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  borderColor?: ColorReference;
  /** Applies the error color to the label and border. The caller renders the error message. */
  hasError?: boolean;
  disabled?: boolean;
  ref?: Ref<TextInputInstance>;
}

/** Text field for the search and password screens. Use its `ref` to move focus. */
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
        <InputLabel fieldId={id}>
          <Paragraph size="$3" fontWeight="700" mb={3} color={hasError ? '$colorError' : '$color'}>
            {labelText}
          </Paragraph>
        </InputLabel>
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
