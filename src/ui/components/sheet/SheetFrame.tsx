import { useEffect } from 'react';
import { BackHandler, Pressable, StyleSheet, View } from 'react-native';
import { GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import type { SheetFrameProps } from './sheetFrameProps';
import { SheetDragContext, useSheetDrag } from './useSheetDrag';

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  shownPart: { position: 'absolute', bottom: 0, width: '100%', maxWidth: 640, alignSelf: 'center' },
  sheet: { position: 'absolute', right: 0, bottom: 0, left: 0 },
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
  const { isOpen, heights, position, overlay, canClose, children, onClose } = props;
  const { shift, drag } = useSheetDrag(props);
  useBackKey(isOpen && canClose && !overlay, onClose);
  const full = heights[0];
  const lowest = heights[heights.length - 1];

  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: shift.get() }] }));
  // Fades with the sheet's last way down.
  const dimmed = useAnimatedStyle(() => ({ opacity: Math.min(1, (full - shift.get()) / lowest) }));

  return (
    <View style={styles.screen}>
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
      {/* On Android this root takes every touch on it, so it must not reach over what lies above the sheet. */}
      <GestureHandlerRootView style={[styles.shownPart, { height: heights[position] }]}>
        <SheetDragContext value={drag}>
          <GestureDetector gesture={drag.framePan}>
            <Animated.View style={[styles.sheet, { height: full }, moved]}>{children}</Animated.View>
          </GestureDetector>
        </SheetDragContext>
      </GestureHandlerRootView>
    </View>
  );
};
