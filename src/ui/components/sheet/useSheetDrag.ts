import { createContext, useEffect } from 'react';
import { type PanGesture, type PanGestureConfig, usePanGesture } from 'react-native-gesture-handler';
import { type SharedValue, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { animations } from '@ui/theme/animations';

import type { SheetFrameProps } from './sheetFrameProps';
import { restingPosition } from './snapHeights';

type Moves = Pick<PanGestureConfig, 'onActivate' | 'onUpdate' | 'onDeactivate'>;

interface SheetDrag {
  /** What a drag does, wherever on the sheet it starts. */
  moves: Moves;
  /** The drag on everything but scrolling content. */
  framePan: PanGesture;
  isFullyUp: boolean;
}

/** For content that scrolls and has to share its touches with the sheet. */
export const SheetDragContext = createContext<SheetDrag | undefined>(undefined);

/** So far a finger moves before it is clear what it wants. */
export const slop = 8;

/** The sheet's way below its full height, moved by the finger and by springs. */
export const useSheetDrag = ({
  isOpen,
  heights,
  position,
  canClose,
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
      const next = restingPosition(heights, full - shift.get(), velocityY, canClose);
      if (next < 0) scheduleOnRN(onClose);
      else if (next !== position) scheduleOnRN(onPositionChange, next);
      // Whoever closes the sheet then turns this spring downwards.
      const aim = next < 0 ? rest : full - heights[next];
      shift.set(withSpring(aim, { ...animations.sheetFrame, velocity: velocityY }));
    },
  };
  const framePan = usePanGesture({
    onActivate: moves.onActivate,
    onUpdate: moves.onUpdate,
    onDeactivate: moves.onDeactivate,
    activeOffsetY: [-slop, slop],
    failOffsetX: [-slop, slop],
  });

  return { shift, drag: { moves, framePan, isFullyUp: position === 0 } };
};
