import { Modal, View } from 'react-native';

import { useReducedMotion } from '@ui/theme/useReducedMotion';

import { OverlayContent } from './OverlayContent';
import { defaultBackdrop, type OverlayProps } from './overlayProps';

/**
 * A window above the whole screen: everything that opens over a screen (dialog, menu, sheet) stands in one, so
 * that focus, closing and the way back are the same everywhere.
 */
export const Overlay = ({
  isVisible,
  onClose,
  backdropColor = defaultBackdrop,
  'aria-label': label,
  role,
  testID,
  ...content
}: OverlayProps) => (
  <Modal
    transparent
    visible={isVisible}
    onRequestClose={onClose}
    animationType={useReducedMotion() ? 'none' : 'fade'}
    statusBarTranslucent
    navigationBarTranslucent
    testID={testID}
  >
    <View
      role={role ?? 'dialog'}
      aria-label={label}
      accessibilityViewIsModal
      onAccessibilityEscape={onClose}
      style={{ flex: 1, backgroundColor: backdropColor }}
    >
      <OverlayContent {...content} onClose={onClose} />
    </View>
  </Modal>
);
