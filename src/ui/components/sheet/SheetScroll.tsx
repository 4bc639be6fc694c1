import { useContext, useState } from 'react';
import type { ScrollViewProps } from 'react-native';
import { GestureDetector, ScrollView, usePanGesture } from 'react-native-gesture-handler';

import { SheetDragContext, slop } from './useSheetDrag';

/**
 * Scrollable sheet content. It scrolls when the sheet is fully expanded; otherwise, or when pulled down from
 * the top of the content, the drag moves the sheet.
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
