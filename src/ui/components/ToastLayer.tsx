import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AboveModals } from '@ui/overlay/AboveModals';
import { APP_Z_INDEX } from '@ui/theme/zIndex';

const styles = StyleSheet.create({
  root: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: APP_Z_INDEX.TOAST,
    pointerEvents: 'box-none',
  },
});

const Root = ({ children }: { children: ReactNode }) => <View style={styles.root}>{children}</View>;

export const ToastLayer = ({ children }: { children: ReactNode }) => (
  <AboveModals root={Root}>{children}</AboveModals>
);
