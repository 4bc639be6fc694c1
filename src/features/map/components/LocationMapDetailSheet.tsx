import { useEffect } from 'react';

import { SwipeableSheet, type SwipeableSheetProps } from '@ui/components/SwipeableSheet';
import { SwipeableSheetScrollView } from '@ui/components/SwipeableSheetScrollView';
import { fullSnapPoint } from '@ui/components/snapPoints';
import { useActiveTheme } from '@ui/theme/ThemeProvider';

import { DETAIL_SHEET_BACK_MODE, DETAIL_SHEET_POSITION, type DetailSheetBackMode } from '../constants';
import { usePinSheet } from '../pinSheet';

import { SheetTitleBar } from './SheetTitleBar';

export interface LocationMapDetailSheetProps extends SwipeableSheetProps {
  title?: string;
  backMode?: DetailSheetBackMode;
  onBackButtonPress?: () => void;
}

const snapPoints = [fullSnapPoint, 33];
const largeTextSnapPoints = [fullSnapPoint, 50];

/** The details of one result. */
export function LocationMapDetailSheet({
  title,
  children,
  backMode = DETAIL_SHEET_BACK_MODE.BACK,
  onBackButtonPress,
  testID = 'location-map-detail-sheet',
  ...props
}: LocationMapDetailSheetProps) {
  const isFull = props.position === DETAIL_SHEET_POSITION.FULL;
  const pointsDown = backMode === DETAIL_SHEET_BACK_MODE.DOWN;
  const isShown = props.open === true && props.position === DETAIL_SHEET_POSITION.SHORT;
  useEffect(() => {
    usePinSheet.setState({ isShown });
    return () => usePinSheet.setState({ isShown: false });
  }, [isShown]);
  return (
    <SwipeableSheet
      snapPoints={useActiveTheme().isTextLarge ? largeTextSnapPoints : snapPoints}
      dismissOnSnapToBottom
      hideOverlay
      hideHandle={isFull}
      // Details that were opened from the list lead back to it, others to the map.
      onBack={isFull && !pointsDown ? onBackButtonPress : undefined}
      aria-label={title}
      testID={testID}
      {...props}
    >
      {isFull ? (
        <SheetTitleBar
          title={title}
          pointsDown={pointsDown}
          onBackPress={onBackButtonPress}
          testID={testID}
        />
      ) : null}
      {children ? (
        <SwipeableSheetScrollView
          testID={`${testID}-scroll-view`}
          childrenContainerProps={{ pt: isFull ? 16 : 0 }}
        >
          {children}
        </SwipeableSheetScrollView>
      ) : null}
    </SwipeableSheet>
  );
}
