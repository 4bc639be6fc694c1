import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_Z_INDEX } from '@ui/theme/layers';

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: APP_Z_INDEX.TOAST,
    pointerEvents: 'box-none',
  },
});

export const ToastLayer = ({ children }: { children: ReactNode }) => (
  <View style={styles.layer}>{children}</View>
);
