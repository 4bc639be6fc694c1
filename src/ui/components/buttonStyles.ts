import { StyleSheet } from 'react-native';

import { colorTokens as token } from '@ui/theme/colorTokens';

const look = (background: string, border: string, text: string) =>
  StyleSheet.create({
    box: { borderWidth: 2, borderRadius: 28, backgroundColor: background, borderColor: border },
    text: { color: text },
  });

const pressedLook = (border: string | undefined, text?: string, background?: string) =>
  StyleSheet.create({
    box: { ...(border && { borderColor: border }), ...(background && { backgroundColor: background }) },
    text: { ...(text && { color: text }) },
  });

const none = token.transparent;
const filled = pressedLook(token.secondaryBlue4, undefined, token.secondaryBlue4);
const outlined = pressedLook(token.secondaryBlue4, token.secondaryBlue4);
const outlinedDark = pressedLook(token.secondaryBlue2, token.secondaryBlue2);

/** How a button looks, by variant, state and scheme. What "active" says is laid over while it is pressed. */
const buttonLooks = {
  primary: look(token.primaryBlue, token.primaryBlue, token.white),
  primary_active: filled,
  primary_disabled: look(token.gray3, token.gray3, token.white),
  primary_dark: look(token.primaryBlueDark, token.primaryBlueDark, token.white),
  primary_active_dark: filled,
  primary_disabled_dark: look(token.gray2Dark, token.gray2Dark, token.gray1Dark),
  secondary: look(token.white, token.primaryBlue, token.primaryBlue),
  secondary_active: outlined,
  secondary_disabled: look(token.white, token.gray3, token.gray3),
  secondary_dark: look(token.gray4Dark, token.primaryBlueDark, token.primaryBlueDark),
  secondary_active_dark: outlinedDark,
  secondary_disabled_dark: look(none, token.gray2Dark, token.gray2Dark),
  tertiary: look(none, none, token.primaryBlue),
  tertiary_active: pressedLook(undefined, token.secondaryBlue4),
  tertiary_disabled: look(none, none, token.gray3),
  tertiary_dark: look(none, none, token.primaryBlueDark),
  tertiary_active_dark: pressedLook(undefined, token.secondaryBlue2),
  tertiary_disabled_dark: look(none, none, token.gray2Dark),
  quaternary: look(token.white, token.primaryBlue, token.primaryBlue),
  quaternary_active: outlined,
  quaternary_disabled: look(token.white, token.gray3, token.gray3),
  quaternary_dark: look(token.secondaryBlue4, token.white, token.white),
  quaternary_active_dark: outlinedDark,
  quaternary_disabled_dark: look(none, token.gray2Dark, token.gray2Dark),
};

export type ButtonVariant = 'primary' | 'secondary' | 'tertiary' | 'quaternary';

export const buttonLook = (variant: ButtonVariant, disabled: boolean, isDark: boolean) => {
  const dark = isDark ? '_dark' : '';
  return {
    rest: buttonLooks[`${variant}${disabled ? '_disabled' : ''}${dark}` as keyof typeof buttonLooks],
    pressed: buttonLooks[`${variant}_active${dark}` as keyof typeof buttonLooks],
  };
};
