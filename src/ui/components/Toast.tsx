import { useEffect, useState } from 'react';
import { AccessibilityInfo, Animated, Platform, StyleSheet, View } from 'react-native';

import { useReducedMotion } from '@ui/theme/useReducedMotion';

import { DangerAlert } from './DangerAlert';
import { InfoAlert } from './InfoAlert';
import { SuccessAlert } from './SuccessAlert';
import { ToastLayer } from './ToastLayer';
import { hideToast, type ToastOptions, useShownToast } from './showToast';

// Let touches around the toast pass through to the screen.
const styles = StyleSheet.create({
  slide: { width: '100%', pointerEvents: 'box-none' },
  place: { alignItems: 'center', marginHorizontal: 40, pointerEvents: 'box-none' },
  toast: { width: '100%', maxWidth: 560 },
});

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

/** Renders the toast passed to `showToast`. Mounted once, as the last child of the root. */
export const Toast = () => {
  const { toast } = useShownToast();
  const isReduced = useReducedMotion();
  const [progress] = useState(() => new Animated.Value(0));
  // The rendered toast, kept until its exit animation ends.
  const [rendered, setRendered] = useState(toast);
  if (toast && toast !== rendered) setRendered(toast);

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
      if (finished && !toast) setRendered(undefined);
    });
    return () => slide.stop();
  }, [isReduced, progress, toast]);

  if (!rendered) return null;
  const slideIn = progress.interpolate({ inputRange: [0, 1], outputRange: [-60, 0] });
  return (
    <ToastLayer>
      <Animated.View style={[styles.slide, { opacity: progress, transform: [{ translateY: slideIn }] }]}>
        <View style={[styles.place, { marginTop: rendered.topOffset ?? 60 }]}>
          <View style={styles.toast}>
            <ToastContent {...rendered} />
          </View>
        </View>
      </Animated.View>
    </ToastLayer>
  );
};
