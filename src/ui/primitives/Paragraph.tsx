import type { PropsWithChildren, ReactNode, Ref } from 'react';
import { type HostInstance, Text, type TextProps } from 'react-native';

import type { BodyStep, HeadingStep } from '@ui/theme/fonts';
import type { ThemedStyle } from '@ui/theme/styleReferences';
import { useLineLimit } from '@ui/theme/useLineLimit';

import { liveRegionProps } from './liveRegionProps';
import { type TextStyleProps, useStyledProps } from './styleProps';

type KitTextProps = PropsWithChildren<Omit<TextProps, 'style' | 'children'>> &
  Omit<TextStyleProps, 'size' | 'fontSize'> & { style?: TextProps['style']; ref?: Ref<HostInstance> };

export interface ParagraphProps extends KitTextProps {
  /** Font size and line height together. */
  size?: BodyStep;
  fontSize?: BodyStep | number;
}

const isText = (child: ReactNode) => typeof child !== 'object' || child === null;

/**
 * Joins children such as `{spent} / {limit}` into one string. A browser that translates the page replaces the text
 * nodes, and React would go on updating the removed ones. For a single string, React sets the element's whole text.
 */
const joinTexts = (children: ReactNode): ReactNode =>
  Array.isArray(children) && children.every(isText)
    ? children.filter((child) => typeof child !== 'boolean').join('')
    : children;

const paragraph: ThemedStyle = { size: '$4', color: '$color' };

/** A block of text: `<Paragraph size="$3" color="$textGrayColor" mt="$2">`. */
export const Paragraph = (props: ParagraphProps) => (
  <Text
    {...useStyledProps(props, paragraph)}
    {...liveRegionProps(props)}
    numberOfLines={useLineLimit(props.numberOfLines)}
  >
    {joinTexts(props.children)}
  </Text>
);

const inline: ThemedStyle = {};

/** Inline text; inherits any style it doesn't set from the parent text. */
export const Span = (props: ParagraphProps) => (
  <Text {...useStyledProps(props, inline, { isInline: true })}>{joinTexts(props.children)}</Text>
);

export interface HeadingProps extends KitTextProps {
  size?: HeadingStep;
  fontSize?: HeadingStep | number;
  /** Heading level for screen readers. The screen title is level 1. */
  level?: 1 | 2 | 3 | 4;
}

const heading: ThemedStyle = { fontFamily: '$heading', size: '$4', fontWeight: '700', color: '$color' };

/** A title that screen readers can jump to. */
export const Heading = ({ level = 2, ...props }: HeadingProps) => (
  <Text
    role="heading"
    aria-level={level}
    {...useStyledProps(props, heading)}
    numberOfLines={useLineLimit(props.numberOfLines)}
  >
    {joinTexts(props.children)}
  </Text>
);
