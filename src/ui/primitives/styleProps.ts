import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { useActiveTheme } from '@ui/theme/ThemeProvider';
import { resolveStyle } from '@ui/theme/resolveStyle';
import type { ThemedStyle } from '@ui/theme/styleReferences';

// prettier-ignore
const boxNames = [
  'm', 'mt', 'mb', 'ml', 'mr', 'mx', 'my', 'p', 'pt', 'pb', 'pl', 'pr', 'px', 'py', 'bg', 'w', 'h',
  'margin', 'marginTop', 'marginBottom', 'marginLeft', 'marginRight', 'marginHorizontal', 'marginVertical',
  'padding', 'paddingTop', 'paddingBottom', 'paddingLeft', 'paddingRight', 'paddingHorizontal', 'paddingVertical',
  'gap', 'rowGap', 'columnGap', 'width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight', 'aspectRatio',
  'flex', 'flexBasis', 'flexDirection', 'flexGrow', 'flexShrink', 'flexWrap', 'alignContent', 'alignItems',
  'alignSelf', 'justifyContent', 'display', 'overflow', 'position', 'top', 'right', 'bottom', 'left', 'zIndex',
  'backgroundColor', 'opacity', 'boxShadow', 'elevation', 'transform',
  'borderColor', 'borderTopColor', 'borderBottomColor', 'borderLeftColor', 'borderRightColor', 'borderStyle',
  'borderWidth', 'borderTopWidth', 'borderBottomWidth', 'borderLeftWidth', 'borderRightWidth',
  'borderRadius', 'borderTopLeftRadius', 'borderTopRightRadius', 'borderBottomLeftRadius', 'borderBottomRightRadius',
  'borderTopStartRadius', 'borderTopEndRadius', 'borderBottomStartRadius', 'borderBottomEndRadius',
] as const satisfies readonly (keyof ThemedStyle)[];

// prettier-ignore
const textNames = [
  'size', 'color', 'fontSize', 'fontWeight', 'fontStyle', 'fontFamily', 'lineHeight', 'letterSpacing',
  'textAlign', 'textAlignVertical', 'textDecorationLine', 'textTransform',
] as const satisfies readonly (keyof ThemedStyle)[];

/** Style props accepted by layout components (rows, columns, pressables). */
export type BoxStyleProps = Pick<ThemedStyle, (typeof boxNames)[number]>;
/** Style props accepted by text components. */
export type TextStyleProps = BoxStyleProps & Pick<ThemedStyle, (typeof textNames)[number]>;

const styleNames = new Set<string>([...boxNames, ...textNames]);

/** Caps the cache, since measured sizes can produce any number of distinct styles. */
const maxCachedStyles = 2000;

const keyOf = (value: unknown) => (typeof value === 'object' ? JSON.stringify(value) : value);

/**
 * Splits props into a resolved style and the remaining props. Styles are cached per theme, so equal props
 * return the same style object.
 */
export const useStyleAndRest = <Props extends object>(
  props: Props,
  base: ThemedStyle,
  { isInline = false } = {},
): { style: TextStyle; rest: Omit<Props, keyof TextStyleProps> } => {
  const { colors, styles } = useActiveTheme();
  const rest: Record<string, unknown> = {};
  let key = isInline ? 'inline|' : baseKey(base);
  for (const name in props) {
    const value = props[name];
    if (!styleNames.has(name)) rest[name] = value;
    else if (value !== undefined) key += `${name}:${keyOf(value)};`;
  }

  let style = styles.get(key);
  if (!style) {
    const given = Object.entries(props).filter(
      ([name, value]) => styleNames.has(name) && value !== undefined,
    );
    style = resolveStyle({ ...base, ...Object.fromEntries(given) }, colors, isInline);
    if (styles.size < maxCachedStyles) {
      style = StyleSheet.create({ style }).style;
      styles.set(key, style);
    }
  }
  return { style, rest: rest as Omit<Props, keyof TextStyleProps> };
};

/** Props for the underlying component; an explicit `style` prop overrides the style props. */
export const useStyledProps = <Props extends { style?: StyleProp<TextStyle> }>(
  props: Props,
  base: ThemedStyle,
  options?: { isInline: boolean },
) => {
  const { style, rest } = useStyleAndRest(props, base, options);
  return Object.assign(rest, { style: props.style ? [style, props.style] : style });
};

const baseKeys = new WeakMap<ThemedStyle, string>();

/** A component always passes the same base style, so its serialized key is cached. */
const baseKey = (base: ThemedStyle): string => {
  const cached = baseKeys.get(base);
  if (cached !== undefined) return cached;
  const key = `${JSON.stringify(base)}|`;
  baseKeys.set(base, key);
  return key;
};
