import type { TextStyle } from 'react-native';

import { Column, type BoxProps } from '@ui/primitives/Box';

import { TextField, type TextFieldProps } from './field/TextField';

type Spacing = Pick<BoxProps, 'm' | 'mt' | 'mb' | 'ml' | 'mr' | 'mx' | 'my'>;

interface FormFieldTextAreaProps extends Omit<TextFieldProps, 'multiline' | 'rightIcon'>, Spacing {
  textAlignVertical?: TextStyle['textAlignVertical'];
}

/** A field for a text of several lines. */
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
  const offColor = props.disabled ? '$tabBarBackground' : undefined;
  return (
    <Column {...{ m, mt, mb, ml, mr, mx, my }}>
      <TextField
        multiline
        {...props}
        style={{ textAlignVertical }}
        labelColor={offColor}
        offColor={offColor}
        focusColor={offColor}
      />
    </Column>
  );
};
