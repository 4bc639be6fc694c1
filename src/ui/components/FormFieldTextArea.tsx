import type { TextStyle } from 'react-native';

import { Column, type BoxProps } from '@ui/primitives/Box';

import { TextField, type TextFieldProps } from './field/TextField';

type Spacing = Pick<BoxProps, 'm' | 'mt' | 'mb' | 'ml' | 'mr' | 'mx' | 'my'>;

/** Phones would take a number of lines for the most that the field may grow to. */
type Unused = 'multiline' | 'rightIcon' | 'numberOfLines' | 'rows';

interface FormFieldTextAreaProps extends Omit<TextFieldProps, Unused>, Spacing {
  textAlignVertical?: TextStyle['textAlignVertical'];
}

/** A field for a text of several lines: as high as its `minHeight` says, and higher with a longer text. */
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
