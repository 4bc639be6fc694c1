import { useEffect, useState } from 'react';
import { Animated, Modal } from 'react-native';

import { useReducedMotion } from '@ui/theme/useReducedMotion';

import { OverlayContent } from './OverlayContent';
import { defaultBackdrop, type OverlayProps } from './overlayProps';
import { useWindowOrder } from './useWindowOrder';

const usualFadeTime = 150;

/** Where a fade begins: screen readers find nothing to read in a window that can't be seen at all. */
const faint = 0.1;

const useFade = (isShown: boolean, duration: number) => {
  const [opacity] = useState(() => new Animated.Value(faint));
  useEffect(() => {
    const fade = Animated.timing(opacity, { toValue: isShown ? 1 : faint, duration, useNativeDriver: true });
    fade.start();
    return () => fade.stop();
  }, [duration, isShown, opacity]);
  return opacity;
};

/**
 * A window above the whole screen: everything that opens over a screen (dialog, menu, sheet) stands in one, so
 * that focus, closing and the way back are the same everywhere. One that opens over another has to stand in the
 * other's content: iOS keeps no two windows beside each other.
 *
 * It fades by itself. iOS loses what is asked of a window during a fade of its own, and one that closes too soon
 * would cover the application for good.
 */
export const Overlay = ({
  isVisible,
  onClose,
  backdropColor = defaultBackdrop,
  'aria-label': label,
  role,
  testID,
  ...content
}: OverlayProps) => {
  const fadeTime = useReducedMotion() ? 0 : usualFadeTime;
  const isOpen = useWindowOrder(isVisible, fadeTime);
  const opacity = useFade(isOpen && isVisible, fadeTime);
  return (
    <Modal
      transparent
      visible={isOpen}
      onRequestClose={onClose}
      animationType="none"
      statusBarTranslucent
      navigationBarTranslucent
      testID={testID}
    >
      <Animated.View
        role={role ?? 'dialog'}
        aria-label={label}
        accessibilityViewIsModal
        onAccessibilityEscape={onClose}
        style={{
          flex: 1,
          backgroundColor: backdropColor,
          opacity,
          pointerEvents: isVisible ? 'auto' : 'none',
        }}
      >
        <OverlayContent {...content} onClose={onClose} />
      </Animated.View>
    </Modal>
  );
};
