import type { TextStyle } from 'react-native';

import { Column, type BoxProps } from '@ui/primitives/Box';

import { TextField, type TextFieldProps } from './field/TextField';

type Spacing = Pick<BoxProps, 'm' | 'mt' | 'mb' | 'ml' | 'mr' | 'mx' | 'my'>;

/** On native, a line count would cap how far the field can grow. */
type Unused = 'multiline' | 'rightIcon' | 'numberOfLines' | 'rows';

interface FormFieldTextAreaProps extends Omit<TextFieldProps, Unused>, Spacing {
  textAlignVertical?: TextStyle['textAlignVertical'];
}

/** A multiline text field that starts at `minHeight` and grows with its content. */
export const FormFieldTextArea = ({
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
  const disabledColor = props.disabled ? '$tabBarBackground' : undefined;
  return (
    <Column {...{ m, mt, mb, ml, mr, mx, my }}>
      <TextField
        multiline
        {...props}
        style={{ textAlignVertical }}
        labelColor={disabledColor}
        disabledColor={disabledColor}
        focusColor={disabledColor}
      />
    </Column>
  );
};
