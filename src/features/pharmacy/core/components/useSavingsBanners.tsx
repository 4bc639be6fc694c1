import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, type LayoutChangeEvent, Platform, StyleSheet, type ViewProps } from 'react-native';

import { useAppSelector } from '@core/store/hooks';
import type { BaseScreenProps } from '@ui/components/BaseScreen';
import { useReducedMotion } from '@ui/theme/useReducedMotion';

import { CheckingSavingsBanner, MiniSavingsBanner, SavingsBanner } from '../../records/public';
import { savingsBannerDataSelector } from '../selectors/savings';
import { useSavingsSignOn } from '../signOn';

/** The lowest scroll offset beyond which the mini banner shows. */
const miniBannerOffset = 240;
const fadeDuration = 500;

function FadeIn({ children, style }: Pick<ViewProps, 'children' | 'style'>) {
  const isMotionReduced = useReducedMotion();
  const [opacity] = useState(() => new Animated.Value(isMotionReduced ? 1 : 0));
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: 1,
      duration: fadeDuration,
      useNativeDriver: Platform.OS !== 'web',
    });
    fade.start();
    return () => fade.stop();
  }, [opacity]);
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
}

interface SavingsBanners {
  /** Measures the top of the content, which ends with the full banner. */
  onTopLayout: (event: LayoutChangeEvent) => void;
  /** Goes in the screen's content. */
  banner?: ReactNode;
  /** Goes in the screen's overlay. */
  miniBanner?: ReactNode;
  /** Props for the `BaseScreen`. The offset is tracked without savings too, so that it is current when they arrive. */
  scrolling: Pick<BaseScreenProps, 'deltaYRef' | 'handleScroll'>;
}

export function useSavingsBanners(): SavingsBanners {
  const savings = useAppSelector(savingsBannerDataSelector);
  const openSavings = useSavingsSignOn();
  const [deltaYRef] = useState(() => new Animated.Value(0));
  const [isMiniSavingsBannerVisible, setIsMiniSavingsBannerVisible] = useState(false);
  const position = useRef({ offset: 0, topHeight: 0 });

  /** The mini banner shows once the full one has left the view. */
  const move = (change: Partial<typeof position.current>) => {
    const { offset, topHeight } = Object.assign(position.current, change);
    setIsMiniSavingsBannerVisible(offset > Math.max(miniBannerOffset, topHeight));
  };
  const scrolling: SavingsBanners['scrolling'] = {
    deltaYRef,
    handleScroll: ({ nativeEvent }) => move({ offset: nativeEvent.contentOffset.y }),
  };
  const onTopLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // In a browser, a screen covered by another one has zero height.
    if (layout.height > 0) move({ topHeight: layout.height });
  };
  if (!savings) return { onTopLayout, scrolling };
  if (!savings.showSavings) return { onTopLayout, scrolling, banner: <CheckingSavingsBanner /> };

  const props = { savingsAmount: savings.totalMemberSavings, onPress: openSavings && (() => openSavings()) };
  return {
    onTopLayout,
    scrolling,
    banner: (
      <FadeIn>
        <SavingsBanner {...props} />
      </FadeIn>
    ),
    miniBanner: isMiniSavingsBannerVisible && (
      <FadeIn style={styles.mini}>
        <MiniSavingsBanner {...props} />
      </FadeIn>
    ),
  };
}

// Absolute, so that the content doesn't move when the mini banner appears.
const styles = StyleSheet.create({ mini: { position: 'absolute', left: 0, right: 0 } });
