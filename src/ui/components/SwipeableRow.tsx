import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Swipeable, {
  type SwipeableMethods,
  SwipeDirection,
} from 'react-native-gesture-handler/ReanimatedSwipeable';
import Animated, { type SharedValue, useAnimatedReaction, useAnimatedStyle } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useTouchOutside } from '@ui/overlay/touchOutside';
import { Pressable } from '@ui/primitives/Pressable';
import { useTheme } from '@ui/theme/ThemeProvider';
import { resolveColor } from '@ui/theme/resolveStyle';

import { SwipeActionContent } from './swipe/SwipeActionContent';
import {
  defaultActionWidth,
  fullSwipeDistance,
  type SwipeableRowProps,
  type SwipeAction,
} from './swipe/swipeableRowProps';

export type { SwipeableRowHandle, SwipeAction } from './swipe/swipeableRowProps';

interface SideProps {
  side: 'left' | 'right';
  action: SwipeAction;
  width: number;
  translation: SharedValue<number>;
  isRevealed: boolean;
  onPress: () => void;
  onFullSwipeChange: (isFull: boolean) => void;
}

function Side({ side, action, width, translation, isRevealed, onPress, onFullSwipeChange }: SideProps) {
  const backgroundColor = resolveColor(action.backgroundColor, useTheme());
  const sign = side === 'left' ? 1 : -1;
  useAnimatedReaction(
    () => translation.get() * sign > fullSwipeDistance,
    (isFull, wasFull) => {
      if (wasFull !== null && isFull !== wasFull) scheduleOnRN(onFullSwipeChange, isFull);
    },
  );
  // Fills the gap while the row is dragged past the button.
  const stretched = useAnimatedStyle(() => ({ width: Math.max(0, translation.get() * sign) }));
  return (
    <View style={styles.side} aria-hidden={!isRevealed}>
      <Animated.View style={[styles.fill, { [side]: 0, backgroundColor }, stretched]} />
      <Pressable
        testID={action.testID}
        aria-label={action.label}
        onPress={onPress}
        justifyContent="center"
        bg={action.backgroundColor}
      >
        <SwipeActionContent action={action} width={width} />
      </Pressable>
    </View>
  );
}

/** A list row with an action under each edge. It closes after an action and on a touch elsewhere. */
export function SwipeableRow({
  leftAction,
  rightAction,
  actionWidth = defaultActionWidth,
  friction,
  onClose,
  children,
  ref,
  testID,
}: SwipeableRowProps) {
  const swipeable = useRef<SwipeableMethods>(null);
  const isFullSwipe = useRef(false);
  const [openSide, setOpenSide] = useState<SideProps['side']>();
  const actions = { left: leftAction, right: rightAction };

  const close = () => swipeable.current?.close();
  useImperativeHandle(ref, () => ({ close }));
  const inside = useTouchOutside(openSide ? close : undefined);

  const run = (action: SwipeAction, handler = action.onPress) => {
    handler();
    if (!action.keepOpen) close();
  };
  const onWillOpen = (direction: SwipeDirection) => {
    // The direction is that of the movement, so "right" reveals the left action.
    const side = direction === SwipeDirection.RIGHT ? 'left' : 'right';
    const action = actions[side];
    setOpenSide(side);
    if (isFullSwipe.current && action?.onFullSwipe) run(action, action.onFullSwipe);
  };
  const setFullSwipe = (isFull: boolean) => {
    isFullSwipe.current = isFull;
  };
  const renderSide = (side: SideProps['side'], translation: SharedValue<number>) => {
    const action = actions[side];
    return (
      action && (
        <Side
          {...{ side, action, translation }}
          width={actionWidth}
          isRevealed={openSide === side}
          onPress={() => run(action)}
          onFullSwipeChange={setFullSwipe}
        />
      )
    );
  };

  return (
    <GestureHandlerRootView style={styles.root} testID={testID} {...inside}>
      <Swipeable
        ref={swipeable}
        friction={friction}
        overshootLeft={!!leftAction?.onFullSwipe}
        overshootRight={!!rightAction?.onFullSwipe}
        renderLeftActions={(_, translation) => renderSide('left', translation)}
        renderRightActions={(_, translation) => renderSide('right', translation)}
        onSwipeableWillOpen={onWillOpen}
        onSwipeableWillClose={() => setOpenSide(undefined)}
        onSwipeableClose={onClose}
      >
        {/* eslint-disable-next-line react-hooks/refs -- the ref is read in the event handler, not during render */}
        {children({
          accessibilityActions: Object.entries(actions).flatMap(([name, action]) =>
            action ? { name, label: action.label } : [],
          ),
          onAccessibilityAction: ({ nativeEvent: { actionName } }) => {
            const action = actions[actionName as SideProps['side']];
            if (action) run(action);
          },
        })}
      </Swipeable>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  // Without a style the root view takes `flex: 1`.
  root: { flexGrow: 0 },
  side: { flexDirection: 'row' },
  fill: { position: 'absolute', top: 0, bottom: 0 },
});
