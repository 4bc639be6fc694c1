import { View } from 'react-native';

import type { ThemedStyle } from '@ui/theme/styleReferences';

import type { BoxProps } from './Box';
import { useStyleProps } from './styleProps';

const line: ThemedStyle = { alignSelf: 'stretch', borderBottomWidth: 1, borderColor: '$cardBorderColor' };

/** A thin line between rows; `borderColor` changes its colour. */
export const Separator = (props: BoxProps) => {
  const { style, rest } = useStyleProps(props, line);
  return <View role="none" {...rest} style={props.style ? [style, props.style] : style} />;
};
