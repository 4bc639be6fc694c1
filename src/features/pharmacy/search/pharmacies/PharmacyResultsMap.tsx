import { useIsFocused } from '@react-navigation/native';
import { useCallback, useMemo, useState, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { useAppSelector } from '@core/store/hooks';
import type { Coordinates } from '@core/utils/location';
import { LocationMap, type LocationMapHandle } from '@features/map/public';
import {
  DETAIL_SHEET_POSITION,
  LIST_SHEET_POSITION,
  locationMapDetailSheetStateSelector,
  locationMapListSheetStateSelector,
  type Region,
} from '@features/map/store';
import { Column } from '@ui/primitives/Box';

import type { UIPharmacyLocation } from '../../core/types/pharmacies';

import { LocationMapActivityOverlay } from './LocationMapActivityOverlay';
import { PharmacyDetailContent } from './PharmacyDetailContent';
import { usePharmacyResults } from './usePharmacyResults';

export interface ListActions {
  onLocationPress: (location: UIPharmacyLocation) => void;
  onLoadMorePress: () => void;
}

interface PharmacyResultsMapProps {
  listTitle: string;
  initialRegion?: Region;
  renderList: (actions: ListActions) => ReactNode;
  renderPrice?: (location: UIPharmacyLocation) => ReactNode;
  onLoadMore: () => void;
  onRunMapLocationSearch: (center: Coordinates) => void;
}

/** The found pharmacies as pins, with a sheet for the list and one for the selected pharmacy. */
export function PharmacyResultsMap({
  listTitle,
  initialRegion,
  renderList,
  renderPrice,
  onLoadMore,
  onRunMapLocationSearch,
}: PharmacyResultsMapProps) {
  const { t } = useTranslation();
  const [map, setMap] = useState<LocationMapHandle | null>(null);
  const { favorite, locations, isLoadingMore } = usePharmacyResults();
  const isDetailFull = useAppSelector(
    (state) => locationMapDetailSheetStateSelector(state).position === DETAIL_SHEET_POSITION.FULL,
  );
  const isListShort = useAppSelector(
    (state) => locationMapListSheetStateSelector(state).position === LIST_SHEET_POSITION.SHORT,
  );
  const markers = useMemo(
    () =>
      locations.flatMap(({ pharmacyId, coordinates, name }) =>
        coordinates ? { id: pharmacyId, coordinates, label: name ?? '' } : [],
      ),
    [locations],
  );

  const [selected, setSelected] = useState<UIPharmacyLocation>();
  const find = (id: string) =>
    [...locations, favorite].find((location) => location?.pharmacyId === id) ?? undefined;
  // Updates the selection's prices. A removed favorite may not be among the results, and stays as it was.
  const latest = selected && find(selected.pharmacyId);
  if (latest && latest !== selected) setSelected(latest);

  const onLocationPress = useCallback(
    ({ pharmacyId }: UIPharmacyLocation) => map?.openFullDetailSheet(pharmacyId),
    [map],
  );
  const onLoadMorePress = () => {
    onLoadMore();
    map?.openFullListSheet();
  };
  const showOnMap = (pharmacyId: string) => {
    map?.resetSheets();
    map?.selectMarker(pharmacyId, { skipActiveMarkerMovement: true });
  };

  // The Pharmacy and Find Rx tabs share the search and the map's state, so a hidden tab must not build a second map.
  const isFocused = useIsFocused();
  const [hasBeenFocused, setHasBeenFocused] = useState(isFocused);
  if (isFocused && !hasBeenFocused) setHasBeenFocused(true);
  if (!hasBeenFocused) return null;

  return (
    <Column flex={1}>
      <LocationMap
        ref={setMap}
        markers={markers}
        initialRegion={initialRegion}
        hideBottomTabBar
        listSheetTitle={listTitle}
        listSheetContent={renderList({ onLocationPress, onLoadMorePress })}
        detailSheetTitle={t('components.pharmacySearchMap.pharmacyDetail.title')}
        detailSheetContent={
          selected && (
            <PharmacyDetailContent
              location={selected}
              favoritePharmacyLocation={favorite}
              showMap={isDetailFull}
              onMapPress={showOnMap}
              favoritePharmacyRightContent={renderPrice?.(selected)}
            />
          )
        }
        onOpenDetailSheet={(id) => setSelected(find(id))}
        onRunMapLocationSearch={onRunMapLocationSearch}
      />
      {isLoadingMore ? <LocationMapActivityOverlay spinnerTop={isListShort ? '50%' : '80%'} /> : null}
    </Column>
  );
}
