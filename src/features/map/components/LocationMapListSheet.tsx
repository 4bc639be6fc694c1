import { useContext } from 'react';
import { useTranslation } from 'react-i18next';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { IconButton } from '@ui/components/IconButton';
import { SwipeableSheetScrollView } from '@ui/components/SwipeableSheetScrollView';
import { defaultSnapPoints } from '@ui/components/snapPoints';
import { MapIcon } from '@ui/icons/MapIcon';
import type { BoxProps } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';

import { LIST_SHEET_POSITION } from '../constants';

import { MinimizableSheet, type MinimizableSheetProps } from './MinimizableSheet';
import { SheetTitleBar } from './SheetTitleBar';

export interface LocationMapListSheetProps extends MinimizableSheetProps {
  title?: string;
  childrenContainerProps?: BoxProps;
  onBackButtonPress?: () => void;
  onReturnToMapPress?: () => void;
}

/** Lets the last row scroll clear of the floating button. */
const roomForButton = 72;

/** The list of results. */
export function LocationMapListSheet({
  title,
  children,
  childrenContainerProps,
  onBackButtonPress,
  onReturnToMapPress,
  testID = 'location-map-list-sheet',
  ...props
}: LocationMapListSheetProps) {
  const { t } = useTranslation();
  const bottomInset = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  const isFull = props.position === LIST_SHEET_POSITION.FULL;
  const listView = (
    <Pressable flex={1} onPress={() => props.onPositionChange?.(LIST_SHEET_POSITION.SHORT)}>
      <Paragraph fontSize={16} textAlign="center">
        {t('components.locationMapListSheet.listView')}
      </Paragraph>
    </Pressable>
  );

  return (
    <MinimizableSheet
      snapPoints={defaultSnapPoints}
      hideHandle={isFull}
      onBack={isFull ? onBackButtonPress : undefined}
      minimizedContent={listView}
      aria-label={title}
      testID={testID}
      {...props}
    >
      {isFull ? (
        <SheetTitleBar title={title} pointsDown onBackPress={onBackButtonPress} testID={testID} />
      ) : null}
      <SwipeableSheetScrollView
        testID={`${testID}-scroll-view`}
        childrenContainerProps={{
          px: 16,
          ...(isFull && { pt: 16, mb: roomForButton }),
          ...childrenContainerProps,
        }}
      >
        {children}
      </SwipeableSheetScrollView>
      {isFull ? (
        <IconButton
          testID="location-map-list-return-to-map-button"
          aria-label={t('components.locationMap.label')}
          icon={<MapIcon color="$actionColorText" />}
          position="absolute"
          right={16}
          bottom={16 + bottomInset}
          onPress={onReturnToMapPress}
        />
      ) : null}
    </MinimizableSheet>
  );
}
