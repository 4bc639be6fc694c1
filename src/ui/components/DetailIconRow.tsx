import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Row, type BoxProps } from '@ui/primitives/Box';

interface DetailIconRowProps extends Omit<BoxProps, 'children'> {
  icon?: ReactElement;
  children?: ReactNode;
}

/** A row with the icon in its own column, so the content of consecutive rows lines up. */
export const DetailIconRow = ({ icon, children, mx = 16, ...props }: DetailIconRowProps) => (
  <Row mx={mx} {...props}>
    <View style={styles.icon}>{icon}</View>
    <View style={styles.content}>{children}</View>
  </Row>
);

const styles = StyleSheet.create({
  icon: { width: 24, marginRight: 16, alignItems: 'center' },
  content: { flex: 1 },
});
