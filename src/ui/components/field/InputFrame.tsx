import { type ReactNode, type Ref, use, useState } from 'react';
import { TextInput, type TextInputInstance, type TextInputProps, View } from 'react-native';

import { useTheme } from '@ui/theme/ThemeProvider';
import { resolveColor } from '@ui/theme/resolveStyle';
import type { ColorReference } from '@ui/theme/styleReferences';
import { themedStyles } from '@ui/theme/themedStyles';

import { ActivityContext } from '../ActivityContext';

import { inputStyle } from './inputStyle';

export interface InputFrameProps extends TextInputProps {
  borderColor: ColorReference;
  focusedBorderColor?: ColorReference;
  textColor?: ColorReference;
  placeholderColor?: ColorReference;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  minHeight?: number;
  ref?: Ref<TextInputInstance>;
}

const useStyles = themedStyles({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    bg: '$cardBackground',
    borderWidth: 1,
    borderRadius: 8,
  },
  input: { flex: 1, alignSelf: 'stretch', minWidth: 0, p: 8, borderRadius: 8, fontSize: '$4' },
  // The input's own padding separates it from an icon.
  leftIcon: { ml: 8 },
  rightIcon: { mr: 8 },
});

/** A bordered text input with optional left and right icons. */
export const InputFrame = ({
  borderColor,
  focusedBorderColor = borderColor,
  textColor = '$color',
  placeholderColor = '$color.gray4',
  leftIcon,
  rightIcon,
  minHeight = 44,
  style,
  onChangeText,
  onFocus,
  onBlur,
  ...props
}: InputFrameProps) => {
  const styles = useStyles();
  const theme = useTheme();
  const reportEdit = use(ActivityContext);
  const [isFocused, setIsFocused] = useState(false);
  const frameColor = resolveColor(isFocused ? focusedBorderColor : borderColor, theme);
  return (
    <View
      style={[
        styles.frame,
        { minHeight, borderColor: frameColor },
        isFocused && { boxShadow: `0 0 0 1px ${frameColor}` },
      ]}
    >
      {leftIcon && <View style={styles.leftIcon}>{leftIcon}</View>}
      <TextInput
        // Otherwise browsers store what a member types, and offer it to the next one. They store no multiline text, for
        // which "off" would only turn off the word suggestions of Android's keyboards.
        autoComplete={props.multiline ? undefined : 'off'}
        {...props}
        placeholderTextColor={resolveColor(placeholderColor, theme)}
        // A line height would push the input's text off center vertically.
        style={[
          styles.input,
          { lineHeight: undefined, color: resolveColor(textColor, theme) },
          inputStyle,
          style,
        ]}
        onChangeText={(text) => {
          reportEdit();
          onChangeText?.(text);
        }}
        onFocus={(event) => {
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          onBlur?.(event);
        }}
      />
      {rightIcon && <View style={styles.rightIcon}>{rightIcon}</View>}
    </View>
  );
};
