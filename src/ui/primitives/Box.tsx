import type { Ref } from 'react';
import { type HostInstance, View, type ViewProps } from 'react-native';

import type { ThemedStyle } from '@ui/theme/styleReferences';

import { type BoxStyleProps, useStyleProps } from './styleProps';

export interface BoxProps extends Omit<ViewProps, keyof BoxStyleProps>, BoxStyleProps {
  ref?: Ref<HostInstance>;
}

const column: ThemedStyle = { flexDirection: 'column' };
const row: ThemedStyle = { flexDirection: 'row' };

/** Children below each other: `<Column gap="$2" p="$3" bg="$cardBackground">`. */
export const Column = (props: BoxProps) => {
  const { style, rest } = useStyleProps(props, column);
  return <View {...rest} style={props.style ? [style, props.style] : style} />;
};

/** Children beside each other. */
export const Row = (props: BoxProps) => {
  const { style, rest } = useStyleProps(props, row);
  return <View {...rest} style={props.style ? [style, props.style] : style} />;
};
