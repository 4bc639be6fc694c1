import { useEffect } from 'react';
import { BackHandler, Pressable, StyleSheet } from 'react-native';
import { GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import type { SheetFrameProps } from './sheetFrameProps';
import { SheetDragContext, useSheetDrag } from './useSheetDrag';

const styles = StyleSheet.create({
  // A window of its own needs its own root for gestures.
  root: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  sheet: { position: 'absolute', bottom: 0, width: '100%', maxWidth: 640, alignSelf: 'center' },
});

/** The back key closes a sheet first. One with an overlay stands in a window that sees to it. */
const useBackKey = (isActive: boolean, onBack: () => void) =>
  useEffect(() => {
    if (!isActive) return undefined;
    const { remove } = BackHandler.addEventListener('hardwareBackPress', () => {
      onBack();
      return true;
    });
    return remove;
  }, [isActive, onBack]);

/** The moving part of a sheet: comes up from the lower edge, follows the finger, rests at its points. */
export const SheetFrame = (props: SheetFrameProps) => {
  const { isOpen, heights, overlay, canClose, children, onClose } = props;
  const { shift, drag } = useSheetDrag(props);
  useBackKey(isOpen && canClose && !overlay, onClose);
  const full = heights[0];
  const lowest = heights[heights.length - 1];

  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: shift.get() }] }));
  // Fades with the sheet's last way down.
  const dimmed = useAnimatedStyle(() => ({ opacity: Math.min(1, (full - shift.get()) / lowest) }));

  return (
    <GestureHandlerRootView style={styles.root}>
      {overlay ? (
        <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: overlay.color }, dimmed]}>
          <Pressable
            testID={overlay.testID}
            style={StyleSheet.absoluteFill}
            accessible={false}
            onPress={isOpen ? onClose : undefined}
          />
        </Animated.View>
      ) : null}
      <SheetDragContext value={drag}>
        <GestureDetector gesture={drag.framePan}>
          <Animated.View style={[styles.sheet, { height: full }, moved]}>{children}</Animated.View>
        </GestureDetector>
      </SheetDragContext>
    </GestureHandlerRootView>
  );
};
