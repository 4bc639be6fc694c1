import { Children, type ReactNode, type Ref } from 'react';
import { type HostInstance, Pressable, type PressableProps, Text } from 'react-native';

import type { ParagraphProps } from '@ui/primitives/Paragraph';
import { type BoxStyleProps, useStyleAndRest } from '@ui/primitives/styleProps';
import { useActiveTheme } from '@ui/theme/ThemeProvider';
import type { BodyStep } from '@ui/theme/fonts';
import { resolveStyle } from '@ui/theme/resolveStyle';
import type { ThemedStyle } from '@ui/theme/styleReferences';

import { getButtonStyles, type ButtonVariant } from './buttonStyles';

export interface ButtonProps
  extends Omit<PressableProps, keyof BoxStyleProps | 'style' | 'children'>, BoxStyleProps {
  buttonText?: string;
  buttonTextProps?: ParagraphProps;
  /** Size of the label. */
  size?: BodyStep;
  disabled?: boolean;
  variant?: ButtonVariant;
  /** Rendered before the label, or alone. Icon-only buttons need an `aria-label`. */
  icon?: ReactNode;
  iconAfter?: ReactNode;
  /** Rendered after the label; text children get the label's style. */
  children?: ReactNode;
  /** Overrides the variant's style; `color` applies to the label. */
  style?: ThemedStyle;
  ref?: Ref<HostInstance>;
}

const standardHeight = 44;
const base: ThemedStyle = { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 };
const labelBase: ThemedStyle = { size: '$4', textAlign: 'center', flexShrink: 1 };

const isText = (child: ReactNode) => typeof child === 'string' || typeof child === 'number';

/** Merges adjacent text children, as in `Page {number}`, into one string. */
const partsOf = (children: ReactNode): ReactNode[] => {
  const parts: ReactNode[] = [];
  for (const child of Children.toArray(children)) {
    if (isText(child) && isText(parts.at(-1))) parts.push(`${parts.pop()}${child}`);
    else parts.push(child);
  }
  return parts;
};

/** The app's standard button: `<Button buttonText={t('…')} onPress={save} />`. */
export const Button = ({
  buttonText,
  buttonTextProps,
  size,
  disabled = false,
  variant = 'primary',
  icon,
  iconAfter,
  children,
  style: own,
  height = standardHeight,
  ...props
}: ButtonProps) => {
  const { colors, isDark } = useActiveTheme();
  const variantStyles = getButtonStyles(variant, disabled, isDark);
  const parts = children === undefined ? [] : partsOf(children);
  const hasText = Boolean(buttonText) || parts.some(isText);
  const isIconOnly = !buttonText && parts.length === 0;
  // Text scales with the system font size, so buttons with text treat the height as a minimum.
  const space = {
    ...(hasText && { px: variant === 'tertiary' ? 8 : 20 }),
    // Keeps a label that wraps clear of the border.
    ...(hasText && variant !== 'tertiary' && height === standardHeight && { py: 6 }),
    [isIconOnly ? 'height' : 'minHeight']: height,
  };
  const { style: placed, rest } = useStyleAndRest({ ...space, ...props }, base);
  const ownStyle = own && resolveStyle(own, colors);
  const { style: labelStyle, rest: labelProps } = useStyleAndRest({ size, ...buttonTextProps }, labelBase);
  const ownColor = ownStyle?.color !== undefined && { color: ownStyle.color };

  const label = (text: ReactNode, isPressed: boolean) => (
    <Text
      key={String(text)}
      {...labelProps}
      style={[
        variantStyles.rest.text,
        ownColor,
        labelStyle,
        buttonTextProps?.style,
        isPressed && variantStyles.pressed.text,
      ]}
    >
      {text}
    </Text>
  );

  return (
    <Pressable
      role="button"
      {...rest}
      disabled={disabled}
      style={({ pressed }) => [
        variantStyles.rest.box,
        placed,
        ownStyle,
        pressed && variantStyles.pressed.box,
      ]}
    >
      {({ pressed }) => (
        <>
          {icon}
          {buttonText ? label(buttonText, pressed) : null}
          {parts.map((part) => (isText(part) ? label(part, pressed) : part))}
          {iconAfter}
        </>
      )}
    </Pressable>
  );
};
