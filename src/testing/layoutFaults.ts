import { screen } from '@testing-library/react-native';
import { StyleSheet, type ViewStyle } from 'react-native';

type Element = NonNullable<typeof screen.root>;

const styleOf = (element?: Element | null): ViewStyle =>
  StyleSheet.flatten(element?.props.style as ViewStyle) ?? {};

const isFlexible = ({ flex, flexGrow, flexShrink }: ViewStyle) => Boolean(flex || flexGrow || flexShrink);

/** Finds styles that a browser lays out well, but with which React Native hides or squeezes content. */
export const layoutFaults = (): ViewStyle[] =>
  screen
    .root!.queryAll((element) => {
      const style = styleOf(element);
      const parent = styleOf(element.parent);
      const outer = styleOf(element.parent?.parent);

      // `flex` makes the basis 0, so without any growth there is no height.
      if (style.flex && (style.flexBasis === 'auto' || style.flexGrow === 0)) return true;
      // A row that is as high as its content doesn't count the height of a basis of 0.
      const isInRow = outer.flexDirection === 'row' && !outer.height && !outer.flex && !outer.flexGrow;
      if (style.flex && isInRow && parent.flexDirection !== 'row' && !parent.height) return true;

      // A row doesn't wrap for its only child that can grow and shrink.
      if (parent.flexWrap !== 'wrap' || !style.flexGrow || !style.flexShrink) return false;
      const siblings = element.parent!.children.filter((child) => child !== element) as Element[];
      return siblings.length > 0 && !siblings.map(styleOf).some(isFlexible);
    })
    .map(styleOf);
