import { useEffect, useState } from 'react';
import { Animated, Modal } from 'react-native';

import { useReducedMotion } from '@ui/theme/useReducedMotion';

import { AboveModalsHost } from './AboveModals';
import { OverlayContent } from './OverlayContent';
import { defaultBackdrop, type OverlayProps } from './overlayProps';
import { useModalQueue } from './useModalQueue';
import { useOverlayBack } from './useOverlayBack';

const defaultFadeTime = 150;

/** Starting opacity of the fade. Screen readers skip a fully transparent modal. */
const minOpacity = 0.1;

const useFade = (isShown: boolean, duration: number) => {
  const [opacity] = useState(() => new Animated.Value(minOpacity));
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: isShown ? 1 : minOpacity,
      duration,
      useNativeDriver: true,
    });
    fade.start();
    return () => fade.stop();
  }, [duration, isShown, opacity]);
  return opacity;
};

/**
 * Full-screen modal. Dialogs, menus and sheets all render in one, so focus, dismissal and back handling are
 * consistent. Don't open one over another: iOS can't present sibling modals, and if nested ones are removed
 * together, as at the end of a session, the outer one may stay and block the app.
 *
 * It runs its own fade. iOS drops present and dismiss calls during a native modal transition, so a modal
 * closed too early would block the app permanently.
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
  const fadeTime = useReducedMotion() ? 0 : defaultFadeTime;
  const isOpen = useModalQueue(isVisible, fadeTime);
  const opacity = useFade(isOpen && isVisible, fadeTime);
  useOverlayBack(isVisible, onClose);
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
        {isVisible ? <AboveModalsHost /> : null}
      </Animated.View>
    </Modal>
  );
};
