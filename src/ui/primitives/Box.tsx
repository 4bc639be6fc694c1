import type { Ref } from 'react';
import { type HostInstance, View, type ViewProps } from 'react-native';

import type { ThemedStyle } from '@ui/theme/styleReferences';

import { type BoxStyleProps, useStyledProps } from './styleProps';

export interface BoxProps extends Omit<ViewProps, keyof BoxStyleProps>, BoxStyleProps {
  ref?: Ref<HostInstance>;
}

const column: ThemedStyle = { flexDirection: 'column' };
const row: ThemedStyle = { flexDirection: 'row' };

/** Vertical stack: `<Column gap="$2" p="$3" bg="$cardBackground">`. */
export const Column = (props: BoxProps) => <View {...useStyledProps(props, column)} />;

/** Horizontal stack. */
export const Row = (props: BoxProps) => <View {...useStyledProps(props, row)} />;
