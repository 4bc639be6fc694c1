import { View } from 'react-native';

import type { ThemedStyle } from '@ui/theme/styleReferences';

import type { BoxProps } from './Box';
import { useStyledProps } from './styleProps';

const line: ThemedStyle = { alignSelf: 'stretch', borderBottomWidth: 1, borderColor: '$cardBorderColor' };

/** A thin line between rows; `borderColor` changes its color. */
export const Separator = (props: BoxProps) => <View role="none" {...useStyledProps(props, line)} />;
