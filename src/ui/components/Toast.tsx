import { useEffect, useState, useSyncExternalStore } from 'react';
import { AccessibilityInfo, Animated, Platform, StyleSheet } from 'react-native';

import { Column } from '@ui/primitives/Box';
import { useReducedMotion } from '@ui/theme/useReducedMotion';

import { DangerAlert } from './DangerAlert';
import { InfoAlert } from './InfoAlert';
import { SuccessAlert } from './SuccessAlert';
import { ToastLayer } from './ToastLayer';
import { currentToast, hideToast, subscribeToToasts, type ToastOptions } from './showToast';

const styles = StyleSheet.create({ fill: { width: '100%' } });

const layouts = { error: DangerAlert, info: InfoAlert };

const ToastContent = ({ type, text1, text2 = '', props }: ToastOptions) => {
  if (type === 'successToast') {
    return <SuccessAlert title={text1} text={text2} showCloseButton onClosePress={hideToast} />;
  }
  const Layout = layouts[type];
  const close = () => {
    hideToast();
    props?.onClosePress?.();
  };
  return <Layout text={text2} showCloseButton onClosePress={close} />;
};

const slideTime = 250;

/** Draws what `showToast` is given. The root mounts it once, after everything else. */
export const Toast = () => {
  const toast = useSyncExternalStore(subscribeToToasts, currentToast);
  const isReduced = useReducedMotion();
  const [progress] = useState(() => new Animated.Value(0));
  // The toast that is being drawn; it stays until it has left the screen.
  const [drawn, setDrawn] = useState(toast);
  if (toast && toast !== drawn) setDrawn(toast);

  useEffect(() => {
    if (toast) {
      const title = toast.type === 'successToast' ? toast.text1 : undefined;
      AccessibilityInfo.announceForAccessibility([title, toast.text2].filter(Boolean).join('. '));
    }
    const slide = Animated.timing(progress, {
      toValue: toast ? 1 : 0,
      duration: isReduced ? 0 : slideTime,
      useNativeDriver: Platform.OS !== 'web',
    });
    slide.start(({ finished }) => {
      if (finished && !toast) setDrawn(undefined);
    });
    return () => slide.stop();
  }, [isReduced, progress, toast]);

  if (!drawn) return null;
  const slideIn = progress.interpolate({ inputRange: [0, 1], outputRange: [-60, 0] });
  return (
    <ToastLayer>
      <Animated.View style={[styles.fill, { opacity: progress, transform: [{ translateY: slideIn }] }]}>
        <Column mt={drawn.topOffset ?? 60} mx={40} alignItems="center">
          <Column width="100%" maxWidth={560}>
            <ToastContent {...drawn} />
          </Column>
        </Column>
      </Animated.View>
    </ToastLayer>
  );
};
