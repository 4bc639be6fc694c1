import { animations } from './animations';
import { colorTokens } from './colorTokens';
import { fonts } from './fonts';
import { quillon, quillonDark } from './themes';

/**
 * All design tokens in one object: `uiKitConfig.tokens.color.gray3`, `uiKitConfig.tokens.space[3]`. Styles
 * reference them as "$gray3" or "$3" (see styleReferences.ts); read them from here only when a plain value is
 * needed.
 */
export const uiKitConfig = {
  media: { phone: { maxWidth: 500 }, tablet: { minWidth: 501 } },
  fonts,
  defaultFont: 'body',
  tokens: {
    color: colorTokens,
    space: { 1: 4, 2: 8, 3: 16, 4: 24, 5: 32, 6: 48, 7: 64, 8: 96, true: 1 },
    size: { true: 1 },
    radius: { 1: 8, true: 0 },
    zIndex: { 0: 0, 1: 1, 2: 10, 3: 100, true: 1 },
  },
  animations,
  shorthands: {
    m: 'margin',
    mt: 'marginTop',
    mb: 'marginBottom',
    ml: 'marginLeft',
    mr: 'marginRight',
    mx: 'marginHorizontal',
    my: 'marginVertical',
    p: 'padding',
    pt: 'paddingTop',
    pb: 'paddingBottom',
    pl: 'paddingLeft',
    pr: 'paddingRight',
    px: 'paddingHorizontal',
    py: 'paddingVertical',
    bg: 'backgroundColor',
    w: 'width',
    h: 'height',
  },
  themes: { quillon, quillonDark },
} as const;
