import { type ReactNode, useContext, useState } from 'react';
import { Platform } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { Layer } from '@ui/overlay/Layer';
import { Overlay } from '@ui/overlay/Overlay';
import { useDelayedUnmount } from '@ui/overlay/useDelayedUnmount';
import { Column, type BoxProps } from '@ui/primitives/Box';
import { useTheme } from '@ui/theme/ThemeProvider';
import { resolveColor } from '@ui/theme/resolveStyle';
import type { ColorReference } from '@ui/theme/styleReferences';
import { useAppDimensions } from '@ui/theme/useAppDimensions';
import { useReducedMotion } from '@ui/theme/useReducedMotion';

import { HiddenHeightContext } from './sheet/HiddenHeightContext';
import { SheetFrame } from './sheet/SheetFrame';
import { SheetHandle, type SheetHandleProps } from './sheet/SheetHandle';
import { snapHeights, type SnapPoint, type SnapPointsMode } from './sheet/snapHeights';

export interface SwipeableSheetProps extends SheetHandleProps {
  children?: ReactNode;
  open?: boolean;
  /** Called with false when the user dismisses the sheet. It stays open until `open` is false. */
  onOpenChange?: (open: boolean) => void;
  /** What going back does, if not closing the sheet. Without an overlay only. */
  onBack?: () => void;
  /** Snap points, highest first. */
  snapPoints?: readonly SnapPoint[];
  /** Numbers are heights in points in "mixed" mode, otherwise percentages of the screen height. */
  snapPointsMode?: SnapPointsMode;
  /** Index of the current snap point. If omitted, the position is uncontrolled. */
  position?: number;
  defaultPosition?: number;
  onPositionChange?: (position: number) => void;
  /** Dragging below the lowest snap point closes the sheet. */
  dismissOnSnapToBottom?: boolean;
  /** For content that handles touches itself, see `SheetFrameProps`. */
  dragHeight?: number;
  /** Renders over the whole screen instead of inside its parent. */
  modal?: boolean;
  /** Keeps the content behind the sheet interactive. */
  hideOverlay?: boolean;
  overlayProps?: { backgroundColor?: ColorReference };
  frameProps?: BoxProps;
  hideHandle?: boolean;
  /** Stacking order among sheets without an overlay. */
  zIndex?: number;
  /** Announced by screen readers when the sheet opens; usually its title. */
  'aria-label'?: string;
  testID?: string;
}

/** Duration of the exit animation, in ms. */
const exitDuration = 250;

/** A bottom sheet that can be dragged between snap points. */
export const SwipeableSheet = ({
  children,
  open = false,
  onOpenChange,
  onBack,
  snapPoints = [80],
  snapPointsMode = 'percent',
  position: givenPosition,
  defaultPosition = 0,
  onPositionChange,
  dismissOnSnapToBottom = false,
  dragHeight,
  modal = true,
  hideOverlay = false,
  overlayProps,
  frameProps,
  hideHandle = false,
  handleContainerProps,
  handleProps,
  zIndex,
  'aria-label': label,
  testID = 'swipeable-sheet',
}: SwipeableSheetProps) => {
  const theme = useTheme();
  const visibleHeight = useAppDimensions().height;
  // A browser's keyboard covers the lower part of an overlay, but doesn't shrink it.
  const screenHeight =
    Platform.OS === 'web' && !hideOverlay ? document.documentElement.clientHeight : visibleHeight;
  const topInset = useContext(SafeAreaInsetsContext)?.top ?? 0;
  const isPresent = useDelayedUnmount(open, useReducedMotion() ? 0 : exitDuration);
  const [ownPosition, setOwnPosition] = useState(defaultPosition);
  if (!isPresent) {
    if (ownPosition !== defaultPosition) setOwnPosition(defaultPosition);
    return null;
  }

  const heights = snapHeights(snapPoints, snapPointsMode, screenHeight, topInset);
  const position = Math.min(givenPosition ?? ownPosition, heights.length - 1);
  const moveTo = (next: number) => {
    setOwnPosition(next);
    onPositionChange?.(next);
  };
  const close = () => onOpenChange?.(false);
  const overlayColor = overlayProps?.backgroundColor ?? 'rgba(0,0,0,0.7)';

  const stepOrClose = () => {
    if (heights.length > 1) moveTo(position > 0 ? position - 1 : heights.length - 1);
    else close();
  };
  const hasHandlePress = heights.length > 1 || dismissOnSnapToBottom;

  const sheet = (
    <SheetFrame
      isOpen={open}
      heights={heights}
      position={position}
      canClose={dismissOnSnapToBottom}
      dragHeight={dragHeight}
      onPositionChange={moveTo}
      onClose={close}
      // An overlay handles going back by itself.
      onBack={hideOverlay ? (onBack ?? (dismissOnSnapToBottom ? close : undefined)) : undefined}
      aria-label={label}
      overlay={
        hideOverlay ? undefined : { color: resolveColor(overlayColor, theme), testID: `${testID}-overlay` }
      }
    >
      <Column
        testID={`${testID}-frame`}
        flex={1}
        overflow="hidden"
        backgroundColor="$cardBackground"
        borderTopLeftRadius={10}
        borderTopRightRadius={10}
        boxShadow={hideOverlay ? '0 0 12px #00000033' : undefined}
        {...frameProps}
      >
        {hideHandle ? null : (
          <SheetHandle
            {...{ handleContainerProps, handleProps, testID }}
            closes={heights.length === 1}
            onPress={hasHandlePress ? stepOrClose : undefined}
          />
        )}
        <HiddenHeightContext value={heights[0] - heights[position]}>{children}</HiddenHeightContext>
      </Column>
    </SheetFrame>
  );

  if (!hideOverlay) {
    return (
      <Overlay isVisible={isPresent} onClose={close} backdropColor="transparent" aria-label={label}>
        {sheet}
      </Overlay>
    );
  }
  return modal ? <Layer zIndex={zIndex}>{sheet}</Layer> : sheet;
};
