import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Platform, StyleSheet, type ViewProps } from 'react-native';

import { useAppSelector } from '@core/store/hooks';
import type { BaseScreenProps } from '@ui/components/BaseScreen';
import type { BoxProps } from '@ui/primitives/Box';
import { useReducedMotion } from '@ui/theme/useReducedMotion';

import { CheckingSavingsBanner, MiniSavingsBanner, SavingsBanner } from '../../records/public';
import { savingsBannerDataSelector } from '../selectors/savings';
import { useSavingsSignOn } from '../signOn';

/** The lowest scroll offset beyond which the mini banner replaces the full one. */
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
  /** Props for the top of the content, which ends with the banner. */
  top: Pick<BoxProps, 'minHeight' | 'onLayout'>;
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
  const [topHeight, setTopHeight] = useState(0);

  const scrolling: SavingsBanners['scrolling'] = {
    deltaYRef,
    // The full banner is out of view by then.
    handleScroll: ({ nativeEvent }) =>
      setIsMiniSavingsBannerVisible(nativeEvent.contentOffset.y > Math.max(miniBannerOffset, topHeight)),
  };
  const top: SavingsBanners['top'] = {
    // The full banner's place stays empty while the mini banner shows, so that the page doesn't jump.
    minHeight: isMiniSavingsBannerVisible ? topHeight : undefined,
    // In a browser, a screen covered by another one has zero height.
    onLayout: ({ nativeEvent: { layout } }) => setTopHeight((known) => layout.height || known),
  };
  if (!savings) return { top, scrolling };
  if (!savings.showSavings) return { top, scrolling, banner: <CheckingSavingsBanner /> };

  const props = { savingsAmount: savings.totalMemberSavings, onPress: () => openSavings() };
  return {
    top,
    scrolling,
    // The key restarts the fade when the banner comes back.
    banner: (
      <FadeIn key={String(isMiniSavingsBannerVisible)}>
        <SavingsBanner {...props} isMiniSavingsBannerVisible={isMiniSavingsBannerVisible} />
      </FadeIn>
    ),
    miniBanner: isMiniSavingsBannerVisible && (
      <FadeIn style={styles.mini}>
        <MiniSavingsBanner {...props} />
      </FadeIn>
    ),
  };
}

// Takes no place in the page.
const styles = StyleSheet.create({ mini: { position: 'absolute', left: 0, right: 0 } });
