import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Row, type BoxProps } from '@ui/primitives/Box';

interface DetailIconRowProps extends Omit<BoxProps, 'children'> {
  icon?: ReactElement;
  children?: ReactNode;
}

/** An icon in a column of its own, so that the contents of several rows stand under each other. */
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
