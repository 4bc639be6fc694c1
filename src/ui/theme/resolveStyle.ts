import type { TextStyle } from 'react-native';

import { colorTokens } from './colorTokens';
import { fontFace, textLength } from './fontFace';
import { defaultFontSize, type FontFace, type FontStep, fonts, lineHeightFor } from './fonts';
import type { ThemedStyle } from './styleReferences';
import type { Theme } from './themes';
import { uiKitConfig } from './uiKitConfig';

const longNames: Record<string, string | undefined> = uiKitConfig.shorthands;
const space: Record<string, number | undefined> = uiKitConfig.tokens.space;
const radius: Record<string, number | undefined> = uiKitConfig.tokens.radius;
const layers: Record<string, number | undefined> = uiKitConfig.tokens.zIndex;
const tokens: Record<string, string | undefined> = colorTokens;

/** Resolves a color reference in this theme; plain colors are returned unchanged. */
export const resolveColor = (reference: string, theme: Theme): string => {
  if (!reference.startsWith('$')) return reference;
  const name = reference.slice(reference.startsWith('$color.') ? 7 : 1);
  const themed = reference.startsWith('$color.') ? undefined : (theme as Record<string, string>)[name];
  return themed ?? tokens[name] ?? reference;
};

const resolveValue = (name: string, value: unknown, theme: Theme): unknown => {
  if (typeof value !== 'string' || !value.startsWith('$')) return value;
  const step = value.slice(1);
  if (name.endsWith('olor')) return resolveColor(value, theme);
  if (name.endsWith('Radius')) return radius[step];
  return name === 'zIndex' ? layers[step] : space[step];
};

const textNames = ['size', 'fontSize', 'fontWeight', 'fontStyle', 'fontFamily', 'lineHeight'] as const;

const isFace = (family: string | undefined): family is FontFace =>
  family !== undefined && !family.startsWith('$');

/** For inline text, unset properties stay undefined so they are inherited from the parent text. */
const resolveText = (style: ThemedStyle, isInline: boolean): TextStyle => {
  const { size, fontSize, fontWeight, fontStyle, fontFamily } = style;
  const font = fontFamily === '$heading' ? fonts.heading : fonts.body;
  const steps: Record<string, FontStep | undefined> = font.steps;
  const step = size && steps[size];

  const points = typeof fontSize === 'string' ? steps[fontSize]?.size : (fontSize ?? step?.size);
  const ownLine = style.lineHeight ?? (fontSize === undefined ? step?.lineHeight : undefined);
  const line = ownLine ?? (isInline ? undefined : lineHeightFor(points ?? defaultFontSize));
  const hasFace = !isInline || Boolean(fontWeight ?? fontStyle ?? fontFamily);
  const face = font.faces[fontWeight ?? 400][fontStyle === 'italic' ? 'italic' : 'normal'];

  return {
    ...(points !== undefined && { fontSize: textLength(points) }),
    ...(line !== undefined && { lineHeight: textLength(line) }),
    ...(hasFace && fontFace(isFace(fontFamily) ? fontFamily : face)),
  };
};

/**
 * Resolves "$" references into a plain React Native style. Inline text inherits unset properties from the
 * parent text.
 */
export const resolveStyle = (style: ThemedStyle, theme: Theme, isInline = false): TextStyle => {
  const resolved: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(style)) {
    if (value === undefined || textNames.some((textName) => textName === name)) continue;
    const longName = longNames[name] ?? name;
    resolved[longName] = resolveValue(longName, value, theme);
  }
  const hasText = textNames.some((name) => style[name] !== undefined);
  return hasText ? { ...resolved, ...resolveText(style, isInline) } : resolved;
};
