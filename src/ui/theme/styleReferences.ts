import type { TextStyle } from 'react-native';

import type { ColorToken } from './colorTokens';
import type { BodyStep, FontFace, FontWeight, HeadingStep } from './fonts';
import type { ThemeKey } from './themes';
import type { uiKitConfig } from './uiKitConfig';

/**
 * Allowed style values:
 * - a color: "$buttonColor" (a theme key), "$gray5" or "$color.gray5" (a token), "#fff", "transparent"
 * - spacing: "$1" to "$8" (4 to 96 points) or a number
 * - a text size: `size="$4"` (size and line height), `fontSize="$4"` or a number
 * Anything else is a type error.
 */
export type ColorReference =
  | `$${ThemeKey | ColorToken}`
  | `$color.${ColorToken}`
  | `#${string}`
  | `rgb${string}`
  | 'transparent'
  | 'white'
  | 'black'
  | 'red';

export type SpaceReference = `$${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8}`;
export type FontStepReference = BodyStep | HeadingStep;

type Shorthands = typeof uiKitConfig.shorthands;

type ColorName = Extract<keyof TextStyle, 'color' | `${string}Color`>;
type SpaceName = Extract<
  keyof TextStyle,
  | `margin${string}`
  | `padding${string}`
  | 'gap'
  | 'rowGap'
  | 'columnGap'
  | 'top'
  | 'right'
  | 'bottom'
  | 'left'
>;

type LongStyle = {
  [Name in Exclude<keyof TextStyle, 'fontSize' | 'fontFamily' | 'fontWeight'>]?: Name extends ColorName
    ? ColorReference
    : Name extends SpaceName
      ? SpaceReference | TextStyle[Name]
      : TextStyle[Name];
};

type ShortStyle = { [Name in keyof Shorthands]?: LongStyle[Shorthands[Name]] };

/** A style that accepts the references above, with full and shorthand property names. */
export type ThemedStyle = LongStyle &
  ShortStyle & {
    size?: FontStepReference;
    fontSize?: FontStepReference | number;
    fontWeight?: FontWeight;
    fontFamily?: '$body' | '$heading' | FontFace;
  };
