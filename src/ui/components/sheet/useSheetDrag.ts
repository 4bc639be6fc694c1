import { createContext, useEffect } from 'react';
import { type PanGesture, type PanGestureConfig, usePanGesture } from 'react-native-gesture-handler';
import { type SharedValue, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { animations } from '@ui/theme/animations';

import type { SheetFrameProps } from './sheetFrameProps';
import { nearestSnapIndex } from './snapHeights';

type Moves = Pick<PanGestureConfig, 'onActivate' | 'onUpdate' | 'onDeactivate'>;

interface SheetDrag {
  /** Gesture callbacks shared by all drags on the sheet. */
  moves: Moves;
  /** Pan gesture for everything except scrollable content. */
  framePan: PanGesture;
  isFullyUp: boolean;
}

/** Lets scrollable content coordinate its gestures with the sheet. */
export const SheetDragContext = createContext<SheetDrag | undefined>(undefined);

/** Touch slop: the distance a touch must move before a gesture activates. */
export const slop = 8;

/** The sheet's offset from its fully expanded position, driven by drags and spring animations. */
export const useSheetDrag = ({
  isOpen,
  heights,
  position,
  canClose,
  dragHeight,
  onPositionChange,
  onClose,
}: SheetFrameProps): { shift: SharedValue<number>; drag: SheetDrag } => {
  const full = heights[0];
  const rest = isOpen ? full - heights[position] : full;
  const shift = useSharedValue(full);
  const shiftAtStart = useSharedValue(0);

  useEffect(() => {
    shift.set(withSpring(rest, animations.sheetFrame));
  }, [rest, shift]);

  const moves: Moves = {
    onActivate: () => {
      'worklet';
      shiftAtStart.set(shift.get());
    },
    onUpdate: ({ translationY }) => {
      'worklet';
      shift.set(Math.max(0, shiftAtStart.get() + translationY));
    },
    onDeactivate: ({ velocityY }) => {
      'worklet';
      const next = nearestSnapIndex(heights, full - shift.get(), velocityY, canClose);
      if (next < 0) scheduleOnRN(onClose);
      else if (next !== position) scheduleOnRN(onPositionChange, next);
      // When the parent sets `isOpen` to false, the effect above retargets this spring.
      const target = next < 0 ? rest : full - heights[next];
      shift.set(withSpring(target, { ...animations.sheetFrame, velocity: velocityY }));
    },
  };
  const framePan = usePanGesture({
    onActivate: moves.onActivate,
    onUpdate: moves.onUpdate,
    onDeactivate: moves.onDeactivate,
    activeOffsetY: [-slop, slop],
    failOffsetX: [-slop, slop],
    hitSlop: dragHeight === undefined ? undefined : { top: 0, height: dragHeight },
  });

  return { shift, drag: { moves, framePan, isFullyUp: position === 0 } };
};
