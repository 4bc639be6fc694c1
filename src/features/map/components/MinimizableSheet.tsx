import type { ReactNode } from 'react';

import { SwipeableSheet, type SwipeableSheetProps } from '@ui/components/SwipeableSheet';

export interface MinimizableSheetProps extends SwipeableSheetProps {
  /** Replaces the children at the lowest snap point. */
  minimizedContent?: ReactNode;
}

/** A sheet that can't be dismissed, only pushed down to a strip. */
export const MinimizableSheet = ({
  children,
  minimizedContent,
  snapPoints = ['92%', '42%', 90],
  defaultPosition = snapPoints.length - 1,
  ...props
}: MinimizableSheetProps) => (
  <SwipeableSheet
    open
    hideOverlay
    snapPoints={snapPoints}
    snapPointsMode="mixed"
    defaultPosition={defaultPosition}
    testID="minimizable-sheet"
    {...props}
  >
    {(props.position ?? defaultPosition) === snapPoints.length - 1 ? minimizedContent : children}
  </SwipeableSheet>
);
