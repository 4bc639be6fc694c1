import { useIsFocused } from '@react-navigation/native';
import { useCallback, useMemo, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAppSelector } from '@core/store/hooks';
import type { Coordinates } from '@core/utils/location';
import { LocationMap, type LocationMapHandle } from '@features/map/public';
import { DETAIL_SHEET_POSITION, locationMapDetailSheetStateSelector, type Region } from '@features/map/store';

import { useProviderMapStore } from '../stores/mapStore';
import {
  selectProviderLocations,
  selectProviderSearchRequest,
  selectTotalProviderResultsPages,
  useSearchPrimaryCareProvidersStore as useSearchStore,
} from '../stores/searchStore';
import type { ProviderLocation } from '../types';
import { parsePage, useCallSearchProviders } from '../useCallSearchProviders';

import { ProviderDetailContent } from './ProviderDetailContent';
import { ProviderListContent } from './ProviderListContent';

interface ProviderSearchMapProps {
  isPCPSearch: boolean;
  screenTitle: string;
  searchMapRegion?: Region;
  onAfterMapLocationSearch: (center: Coordinates) => void;
  onBackToSearch: () => void;
}

export function ProviderSearchMap({
  isPCPSearch,
  screenTitle,
  searchMapRegion,
  ...props
}: ProviderSearchMapProps) {
  const { t } = useTranslation();
  const map = useRef<LocationMapHandle>(null);
  const { runProvidersSearch, loadMoreProviderSearchResults } = useCallSearchProviders();
  const { isLoadMorePending, isMapAreaSearch, isUsingCurrentLocation } = useProviderMapStore();
  const locations = useSearchStore(selectProviderLocations);
  const request = useSearchStore(selectProviderSearchRequest).data;
  const totalPages = useSearchStore(selectTotalProviderResultsPages);
  const isDetailFull = useAppSelector(
    (state) => locationMapDetailSheetStateSelector(state).position === DETAIL_SHEET_POSITION.FULL,
  );
  const [selectedId, setSelectedId] = useState<string>();
  const selected = locations.find(({ providerId }) => providerId === selectedId);

  const markers = useMemo(
    () =>
      locations.flatMap(({ providerId, coordinates, providerName }) =>
        coordinates ? { id: providerId, coordinates, label: providerName } : [],
      ),
    [locations],
  );
  const openDetails = useCallback(
    ({ providerId }: ProviderLocation) => map.current?.openFullDetailSheet(providerId),
    [],
  );

  function searchArea(center: Coordinates) {
    runProvidersSearch(1, `${center.latitude},${center.longitude}`, { isMapAreaSearch: true });
    props.onAfterMapLocationSearch(center);
  }

  function showOnMap(providerId: string) {
    map.current?.resetSheets();
    map.current?.selectMarker(providerId, { skipActiveMarkerMovement: true });
  }

  function searchTypeLabel() {
    if (isMapAreaSearch) return t('components.providerSearchMap.mapLocation');
    return isUsingCurrentLocation
      ? t('components.providerSearchMap.currentLocation')
      : `"${request.geoLocation}"`;
  }

  return (
    <LocationMap
      ref={map}
      markers={markers}
      initialRegion={searchMapRegion}
      hideBottomTabBar={useIsFocused()}
      onOpenDetailSheet={setSelectedId}
      onRunMapLocationSearch={searchArea}
      listSheetTitle={screenTitle}
      listSheetContent={
        <ProviderListContent
          locations={locations}
          searchTypeLabel={searchTypeLabel()}
          isPCPSearch={isPCPSearch}
          showLoadMore={parsePage(request.page) < totalPages}
          isLoadMoreLoading={isLoadMorePending}
          onLoadMorePress={loadMoreProviderSearchResults}
          onLocationPress={openDetails}
          onBackToSearch={props.onBackToSearch}
        />
      }
      detailSheetTitle={t('components.providerSearchMap.title', { context: selected?.providerType })}
      detailSheetContent={
        selected && (
          <ProviderDetailContent location={selected} showMap={isDetailFull} onMapPress={showOnMap} />
        )
      }
    />
  );
}
