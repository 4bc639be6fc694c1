import { Children, type ReactNode, type Ref } from 'react';
import { type HostInstance, Pressable, type PressableProps, Text } from 'react-native';

import type { ParagraphProps } from '@ui/primitives/Paragraph';
import { type BoxStyleProps, useStyleProps } from '@ui/primitives/styleProps';
import { useActiveTheme } from '@ui/theme/ThemeProvider';
import type { BodyStep } from '@ui/theme/fonts';
import { resolveStyle } from '@ui/theme/resolveStyle';
import type { ThemedStyle } from '@ui/theme/styleReferences';

import { buttonLook, type ButtonVariant } from './buttonStyles';

export interface ButtonProps
  extends Omit<PressableProps, keyof BoxStyleProps | 'style' | 'children'>, BoxStyleProps {
  buttonText?: string;
  buttonTextProps?: ParagraphProps;
  /** Size of the label. */
  size?: BodyStep;
  disabled?: boolean;
  variant?: ButtonVariant;
  /** Drawn before the label, or alone; a button without a label needs an `aria-label`. */
  icon?: ReactNode;
  iconAfter?: ReactNode;
  /** Drawn after the label; texts among them look like it. */
  children?: ReactNode;
  /** Laid over the variant's look; `color` is that of the label. */
  style?: ThemedStyle;
  ref?: Ref<HostInstance>;
}

const base: ThemedStyle = { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 };
const labelBase: ThemedStyle = { size: '$4', textAlign: 'center', flexShrink: 1 };

const isText = (child: ReactNode) => typeof child === 'string' || typeof child === 'number';

/** Texts that follow each other, as in `Page {number}`, are one text. */
const partsOf = (children: ReactNode): ReactNode[] => {
  const parts: ReactNode[] = [];
  for (const child of Children.toArray(children)) {
    if (isText(child) && isText(parts.at(-1))) parts.push(`${parts.pop()}${child}`);
    else parts.push(child);
  }
  return parts;
};

/** The one button of the application: `<Button buttonText={t('…')} onPress={save} />`. */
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
  height = 44,
  ...props
}: ButtonProps) => {
  const { colors, isDark } = useActiveTheme();
  const look = buttonLook(variant, disabled, isDark);
  const parts = children === undefined ? [] : partsOf(children);
  const hasText = Boolean(buttonText) || parts.some(isText);
  const isIconOnly = !buttonText && parts.length === 0;
  // A text may grow with the member's text size, so there the height is only the least.
  const space = {
    ...(hasText && { px: variant === 'tertiary' ? 8 : 20 }),
    [isIconOnly ? 'height' : 'minHeight']: height,
  };
  const { style: placed, rest } = useStyleProps({ ...space, ...props }, base);
  const ownStyle = own && resolveStyle(own, colors);
  const { style: labelStyle, rest: labelProps } = useStyleProps({ size, ...buttonTextProps }, labelBase);
  const ownColor = ownStyle?.color !== undefined && { color: ownStyle.color };

  const label = (text: ReactNode, isPressed: boolean) => (
    <Text
      key={String(text)}
      {...labelProps}
      style={[look.rest.text, ownColor, labelStyle, buttonTextProps?.style, isPressed && look.pressed.text]}
    >
      {text}
    </Text>
  );

  return (
    <Pressable
      role="button"
      {...rest}
      disabled={disabled}
      style={({ pressed }) => [look.rest.box, placed, ownStyle, pressed && look.pressed.box]}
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
