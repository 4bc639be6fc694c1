import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, Platform, type LayoutChangeEvent } from 'react-native';

import { useAppSelector } from '@core/store/hooks';
import type { BaseScreenProps } from '@ui/components/BaseScreen';
import { useReducedMotion } from '@ui/theme/useReducedMotion';

import { CheckingSavingsBanner, MiniSavingsBanner, SavingsBanner } from '../../records/public';
import { savingsBannerDataSelector } from '../selectors/savings';
import { useSavingsSignOn } from '../signOn';

/** The scroll offset beyond which the mini banner replaces the full one. */
const miniBannerOffset = 240;
const fadeDuration = 500;

interface FadeInProps {
  children: ReactNode;
  onLayout?: (event: LayoutChangeEvent) => void;
}

function FadeIn({ children, onLayout }: FadeInProps) {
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
  return (
    <Animated.View style={{ opacity }} onLayout={onLayout}>
      {children}
    </Animated.View>
  );
}

interface SavingsBanners {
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
  const fullHeight = useRef(0);

  const scrolling: SavingsBanners['scrolling'] = {
    deltaYRef,
    handleScroll: ({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
      // Without the full banner, a page that is little longer than the screen could no longer be scrolled this far.
      // The full banner would come back, and the two would take turns forever.
      const furthestOffset = contentSize.height - fullHeight.current - layoutMeasurement.height;
      const hasRoom = furthestOffset > miniBannerOffset;
      setIsMiniSavingsBannerVisible(
        (isVisible) => contentOffset.y > miniBannerOffset && (isVisible || hasRoom),
      );
    },
  };
  if (!savings) return { scrolling };
  if (!savings.showSavings) return { scrolling, banner: <CheckingSavingsBanner /> };

  const props = { savingsAmount: savings.totalMemberSavings, onPress: () => openSavings() };
  return {
    scrolling,
    // The key restarts the fade when the banner comes back.
    banner: (
      <FadeIn
        key={String(isMiniSavingsBannerVisible)}
        onLayout={({ nativeEvent }) => {
          fullHeight.current = Math.max(fullHeight.current, nativeEvent.layout.height);
        }}
      >
        <SavingsBanner {...props} isMiniSavingsBannerVisible={isMiniSavingsBannerVisible} />
      </FadeIn>
    ),
    miniBanner: isMiniSavingsBannerVisible && (
      <FadeIn>
        <MiniSavingsBanner {...props} />
      </FadeIn>
    ),
  };
}
