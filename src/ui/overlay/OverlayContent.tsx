import { StyleSheet, View } from 'react-native';

import { maxAppWidth } from '@ui/theme/useAppDimensions';

import type { OverlayProps } from './overlayProps';

const styles = StyleSheet.create({
  fill: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  content: {
    flex: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: maxAppWidth,
    justifyContent: 'center',
    paddingHorizontal: 16,
    pointerEvents: 'box-none',
  },
});

const takeTouch = () => true;

type OverlayContentProps = Pick<OverlayProps, 'children' | 'closesOnOutsidePress' | 'onClose'>;

/** Renders the content over a backdrop that captures outside presses. */
export const OverlayContent = ({ children, closesOnOutsidePress, onClose }: OverlayContentProps) => (
  <>
    <View
      style={styles.fill}
      onStartShouldSetResponder={takeTouch}
      onResponderRelease={closesOnOutsidePress ? onClose : undefined}
    />
    <View style={styles.content}>{children}</View>
  </>
);
