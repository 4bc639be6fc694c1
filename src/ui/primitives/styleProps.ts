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

/** The styles that boxes (rows, columns, pressables) take as properties. */
export type BoxStyleProps = Pick<ThemedStyle, (typeof boxNames)[number]>;
/** The styles that texts take as properties. */
export type TextStyleProps = BoxStyleProps & Pick<ThemedStyle, (typeof textNames)[number]>;

const styleNames = new Set<string>([...boxNames, ...textNames]);

/** Sizes that were measured come in any number; they must not fill the memory. */
const mostKnownStyles = 2000;

const keyOf = (value: unknown) => (typeof value === 'object' ? JSON.stringify(value) : value);

/**
 * Parts a component's properties into one plain style and the rest. Equal properties give the same style
 * object, which is worked out once for each theme.
 */
export const useStyleProps = <Props extends object>(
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
    if (styles.size < mostKnownStyles) {
      style = StyleSheet.create({ style }).style;
      styles.set(key, style);
    }
  }
  return { style, rest: rest as Omit<Props, keyof TextStyleProps> };
};

/** The properties for the plain component underneath; a `style` among them lies over the one made of the rest. */
export const useStyledProps = <Props extends { style?: StyleProp<TextStyle> }>(
  props: Props,
  base: ThemedStyle,
  options?: { isInline: boolean },
) => {
  const { style, rest } = useStyleProps(props, base, options);
  return Object.assign(rest, { style: props.style ? [style, props.style] : style });
};

const baseKeys = new WeakMap<ThemedStyle, string>();

/** A component passes the same base each time, so its text form is made once. */
const baseKey = (base: ThemedStyle): string => {
  const known = baseKeys.get(base);
  if (known !== undefined) return known;
  const key = `${JSON.stringify(base)}|`;
  baseKeys.set(base, key);
  return key;
};
