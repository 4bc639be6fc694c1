import { StyleSheet } from 'react-native';

import { colorTokens as token } from '@ui/theme/colorTokens';

const createStyles = (background: string, border: string, text: string) =>
  StyleSheet.create({
    box: { borderWidth: 2, borderRadius: 28, backgroundColor: background, borderColor: border },
    text: { color: text },
  });

const pressedStyles = (border: string | undefined, text?: string, background?: string) =>
  StyleSheet.create({
    box: { ...(border && { borderColor: border }), ...(background && { backgroundColor: background }) },
    text: { ...(text && { color: text }) },
  });

const none = token.transparent;
const filled = pressedStyles(token.secondaryBlue4, undefined, token.secondaryBlue4);
const outlined = pressedStyles(token.secondaryBlue4, token.secondaryBlue4);
const outlinedDark = pressedStyles(token.secondaryBlue2, token.secondaryBlue2);

/** Button styles by variant, state and color scheme. "active" styles are applied on top while pressed. */
const variantStyles = {
  primary: createStyles(token.primaryBlue, token.primaryBlue, token.white),
  primary_active: filled,
  primary_disabled: createStyles(token.gray3, token.gray3, token.white),
  primary_dark: createStyles(token.primaryBlueDark, token.primaryBlueDark, token.white),
  primary_active_dark: filled,
  primary_disabled_dark: createStyles(token.gray2Dark, token.gray2Dark, token.gray1Dark),
  secondary: createStyles(token.white, token.primaryBlue, token.primaryBlue),
  secondary_active: outlined,
  secondary_disabled: createStyles(token.white, token.gray3, token.gray3),
  secondary_dark: createStyles(token.gray4Dark, token.primaryBlueDark, token.primaryBlueDark),
  secondary_active_dark: outlinedDark,
  secondary_disabled_dark: createStyles(none, token.gray2Dark, token.gray2Dark),
  tertiary: createStyles(none, none, token.primaryBlue),
  tertiary_active: pressedStyles(undefined, token.secondaryBlue4),
  tertiary_disabled: createStyles(none, none, token.gray3),
  tertiary_dark: createStyles(none, none, token.primaryBlueDark),
  tertiary_active_dark: pressedStyles(undefined, token.secondaryBlue2),
  tertiary_disabled_dark: createStyles(none, none, token.gray2Dark),
  quaternary: createStyles(token.white, token.primaryBlue, token.primaryBlue),
  quaternary_active: outlined,
  quaternary_disabled: createStyles(token.white, token.gray3, token.gray3),
  quaternary_dark: createStyles(token.secondaryBlue4, token.white, token.white),
  quaternary_active_dark: outlinedDark,
  quaternary_disabled_dark: createStyles(none, token.gray2Dark, token.gray2Dark),
};

export type ButtonVariant = 'primary' | 'secondary' | 'tertiary' | 'quaternary';

export const getButtonStyles = (variant: ButtonVariant, disabled: boolean, isDark: boolean) => {
  const dark = isDark ? '_dark' : '';
  return {
    rest: variantStyles[`${variant}${disabled ? '_disabled' : ''}${dark}` as keyof typeof variantStyles],
    pressed: variantStyles[`${variant}_active${dark}` as keyof typeof variantStyles],
  };
};
