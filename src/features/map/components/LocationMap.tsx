import { useIsFocused } from '@react-navigation/native';
import {
  type ReactNode,
  type Ref,
  useContext,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useState,
} from 'react';
import { useTranslation } from 'react-i18next';
import { Platform } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useStore } from 'react-redux';

import type { RootState } from '@app/store';
import { useAppSelector } from '@core/store/hooks';
import { MapView } from '@platform/map';
import type { Region } from '@platform/map/types';
import { Button } from '@ui/components/Button';
import { HideTabBar } from '@ui/components/HideTabBar';
import { Column } from '@ui/primitives/Box';
import { useIsDarkMode } from '@ui/theme/ThemeProvider';
import { useAppDimensions } from '@ui/theme/useAppDimensions';
import { APP_Z_INDEX } from '@ui/theme/zIndex';

import {
  DEFAULT_REGION_DELTA,
  DETAIL_SHEET_POSITION,
  LIST_SHEET_POSITION,
  type DetailSheetPosition,
  type ListSheetPosition,
} from '../constants';
import { bottomPadding } from '../geometry';
import { createMapController, type LocationMapHandle, type MapInputs } from '../mapController';
import {
  locationMapDetailSheetStateSelector,
  locationMapListSheetStateSelector,
  locationMapStateSelector,
} from '../selectors';
import { resetLocationMapDetailSheetState, updateLocationMapDetailSheetState } from '../slice';

import { LocationMapDetailSheet, type LocationMapDetailSheetProps } from './LocationMapDetailSheet';
import { LocationMapListSheet, type LocationMapListSheetProps } from './LocationMapListSheet';

export type { LocationMapHandle };

interface LocationMapProps extends MapInputs {
  /** Read once; change the `key` to start somewhere else. */
  initialRegion?: Region | null;
  listSheetContent?: ReactNode;
  listSheetTitle?: string;
  listSheetProps?: LocationMapListSheetProps;
  detailSheetContent?: ReactNode;
  detailSheetTitle?: string;
  detailSheetProps?: LocationMapDetailSheetProps;
  /** Applies while there are pins. */
  hideBottomTabBar?: boolean;
  showCurrentLocation?: boolean;
  ref?: Ref<LocationMapHandle>;
}

/** The middle of the contiguous United States. */
const defaultRegion: Region = { latitude: 39.8282, longitude: -98.5796, ...DEFAULT_REGION_DELTA };

/**
 * Search results on a map, with a list sheet and a detail sheet. Show one at a time. The camera is fitted to the
 * pins again if `markers` starts with another one, not if it only grew.
 */
export function LocationMap({
  ref,
  markers,
  onOpenDetailSheet,
  onRunMapLocationSearch,
  ...props
}: LocationMapProps) {
  const { t } = useTranslation();
  const store = useStore<RootState>();
  const [initialRegion] = useState(props.initialRegion ?? defaultRegion);
  const [isNoMarkerInView, setIsNoMarkerInView] = useState(false);
  const [map] = useState(() => createMapController(store, initialRegion, setIsNoMarkerInView));
  const { handle, setView, dispose } = map;

  useImperativeHandle(ref, () => handle, [handle]);
  // A layout effect, because the view may report ready from its own first effect.
  useLayoutEffect(() => map.setInputs({ markers, onOpenDetailSheet, onRunMapLocationSearch }));
  useEffect(() => dispose, [dispose]);

  const isReady = useAppSelector((state) => locationMapStateSelector(state).isReady);
  const activeMarkerId = useAppSelector((state) => locationMapStateSelector(state).activeMarkerId);
  const list = useAppSelector(locationMapListSheetStateSelector);
  const detail = useAppSelector(locationMapDetailSheetStateSelector);
  const isFocused = useIsFocused();
  const padding = bottomPadding(
    Platform.OS === 'ios',
    list.position === LIST_SHEET_POSITION.SHORT || detail.position === DETAIL_SHEET_POSITION.SHORT,
    useAppDimensions().height,
    useContext(SafeAreaInsetsContext)?.bottom ?? 0,
  );
  const minimizeList = () => map.moveListSheet(LIST_SHEET_POSITION.MINIMIZED);

  return (
    <Column flex={1}>
      {props.hideBottomTabBar && markers.length > 0 ? <HideTabBar /> : null}
      <MapView
        ref={setView}
        testID="location-map"
        initialRegion={initialRegion}
        markers={markers}
        activeMarkerId={activeMarkerId}
        bottomPadding={padding}
        isDark={useIsDarkMode()}
        showCurrentLocation={props.showCurrentLocation ?? false}
        labels={{
          map: t('components.locationMap.label'),
          zoomIn: t('components.locationMap.button.zoomIn'),
          zoomOut: t('components.locationMap.button.zoomOut'),
        }}
        {...map.viewEvents}
      />
      {isNoMarkerInView ? (
        <Button
          testID="location-map-search-area-button"
          variant="secondary"
          buttonText={t('components.locationMap.button.searchArea')}
          alignSelf="center"
          mt={20}
          zIndex={APP_Z_INDEX.MAP_OVERLAY}
          onPress={map.searchThisArea}
        />
      ) : null}
      {isFocused && isReady ? (
        <>
          <LocationMapListSheet
            defaultPosition={LIST_SHEET_POSITION.SHORT}
            position={list.position}
            title={props.listSheetTitle}
            zIndex={APP_Z_INDEX.MAP_LIST_SHEET}
            onPositionChange={(position) => map.moveListSheet(position as ListSheetPosition)}
            onBackButtonPress={minimizeList}
            onReturnToMapPress={minimizeList}
            {...props.listSheetProps}
          >
            {props.listSheetContent}
          </LocationMapListSheet>
          <LocationMapDetailSheet
            backMode={detail.backMode}
            defaultPosition={DETAIL_SHEET_POSITION.CLOSED}
            open={detail.isOpen}
            position={detail.position}
            title={props.detailSheetTitle}
            zIndex={APP_Z_INDEX.MAP_DETAIL_SHEET}
            onPositionChange={(position) =>
              store.dispatch(updateLocationMapDetailSheetState({ position: position as DetailSheetPosition }))
            }
            onBackButtonPress={() => store.dispatch(resetLocationMapDetailSheetState())}
            onOpenChange={map.dismissDetailSheet}
            {...props.detailSheetProps}
          >
            {props.detailSheetContent}
          </LocationMapDetailSheet>
        </>
      ) : null}
    </Column>
  );
}
