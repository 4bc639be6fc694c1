import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { useOverlayBack } from '@ui/overlay/useOverlayBack';
import { maxAppWidth } from '@ui/theme/useAppDimensions';

import type { SheetFrameProps } from './sheetFrameProps';
import { SheetDragContext, useSheetDrag } from './useSheetDrag';

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  // On a tablet it also covers what is beside the app's column.
  overlay: { position: 'absolute', top: 0, bottom: 0, alignSelf: 'center' },
  visibleArea: { position: 'absolute', bottom: 0, width: '100%', maxWidth: maxAppWidth, alignSelf: 'center' },
  sheet: { position: 'absolute', right: 0, bottom: 0, left: 0 },
});

/** The sheet's animated container: slides up from the bottom, follows drags and settles at snap points. */
export const SheetFrame = (props: SheetFrameProps) => {
  const { isOpen, heights, position, overlay, children, onClose, onBack } = props;
  const { shift, drag } = useSheetDrag(props);
  useOverlayBack(isOpen && onBack !== undefined, onBack);
  const windowWidth = useWindowDimensions().width;
  const full = heights[0];
  const lowest = heights[heights.length - 1];

  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: shift.get() }] }));
  // The backdrop fades out as the sheet moves below its lowest snap point.
  const dimmed = useAnimatedStyle(() => ({ opacity: Math.min(1, (full - shift.get()) / lowest) }));

  return (
    <View style={styles.screen}>
      {overlay ? (
        <Animated.View
          style={[styles.overlay, { width: windowWidth, backgroundColor: overlay.color }, dimmed]}
        >
          <Pressable
            testID={overlay.testID}
            style={StyleSheet.absoluteFill}
            accessible={false}
            focusable={false}
            onPress={isOpen ? onClose : undefined}
          />
        </Animated.View>
      ) : null}
      {/* On Android this root view captures all touches, so it must not extend above the sheet. */}
      <GestureHandlerRootView style={[styles.visibleArea, { height: heights[position] }]}>
        <SheetDragContext value={drag}>
          <GestureDetector gesture={drag.framePan}>
            <Animated.View style={[styles.sheet, { height: full }, moved]}>{children}</Animated.View>
          </GestureDetector>
        </SheetDragContext>
      </GestureHandlerRootView>
    </View>
  );
};
