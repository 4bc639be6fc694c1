import { useContext, useState } from 'react';
import type { ScrollViewProps } from 'react-native';
import { GestureDetector, ScrollView, usePanGesture } from 'react-native-gesture-handler';

import { SheetDragContext, slop } from './useSheetDrag';

/**
 * Scrolling content of a sheet. It scrolls while the sheet is fully up; before that, and when it is pulled down
 * from its very top, the finger moves the sheet.
 */
export const SheetScroll = (props: ScrollViewProps) => {
  const drag = useContext(SheetDragContext);
  const [isAtTop, setIsAtTop] = useState(true);
  const isFullyUp = drag?.isFullyUp ?? true;

  const pull = usePanGesture({
    onActivate: drag?.moves.onActivate,
    onUpdate: drag?.moves.onUpdate,
    onDeactivate: drag?.moves.onDeactivate,
    enabled: drag !== undefined && (isAtTop || !isFullyUp),
    activeOffsetY: isFullyUp ? slop : [-slop, slop],
    failOffsetX: [-slop, slop],
    failOffsetY: isFullyUp ? -slop : undefined,
  });

  return (
    <GestureDetector gesture={pull}>
      <ScrollView
        {...props}
        requireToFail={pull}
        block={drag?.framePan}
        scrollEventThrottle={16}
        onScroll={(event) => {
          setIsAtTop(event.nativeEvent.contentOffset.y <= 0);
          props.onScroll?.(event);
        }}
      />
    </GestureDetector>
  );
};
