import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAppDispatch } from '@core/store/hooks';
import type { Coordinates } from '@core/utils/location';
import type { Region } from '@features/map/store';

import type { PharmacyListTab } from '../../core/constants';
import { loadPharmacySearchNextPage } from '../../core/slice';
import { HomeDelivery } from '../homeDelivery/HomeDelivery';

import { PharmacyList } from './PharmacyList';
import { PharmacyListTabController } from './PharmacyListTabController';
import { PharmacyResultsMap } from './PharmacyResultsMap';
import { usePharmacyResults } from './usePharmacyResults';

interface PharmacySearchMapProps {
  initialRegion?: Region;
  /** The tab that the list opens on. */
  pharmacyListTab?: PharmacyListTab;
  onHomeDeliveryOrderFormLinkPress: () => void;
  onRunMapLocationSearch: (center: Coordinates) => void;
}

/** The locator's map, whose list has no prices. */
export function PharmacySearchMap({
  pharmacyListTab,
  onHomeDeliveryOrderFormLinkPress,
  ...props
}: PharmacySearchMapProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { favorite, locations, isAtPosition, isMapArea, placeLabel } = usePharmacyResults();
  // Kept here because the sheet unmounts its content while it is minimized.
  const [tab, setTab] = useState(pharmacyListTab);
  const isOnlyFavorite =
    !isAtPosition && !isMapArea && locations.length === 1 && locations[0].pharmacyId === favorite?.pharmacyId;
  const label = isOnlyFavorite ? t('components.pharmacySearchMap.resultLabel.myPharmacy') : placeLabel;

  return (
    <PharmacyResultsMap
      {...props}
      listTitle={t('components.pharmacySearchMap.pharmacyList.title')}
      onLoadMore={() => dispatch(loadPharmacySearchNextPage())}
      renderList={(actions) => (
        <PharmacyListTabController
          activeTab={tab}
          onValueChange={setTab}
          pharmacyContent={<PharmacyList {...actions} searchTypeLabel={label} />}
          homeContent={<HomeDelivery onOrderFormLinkPress={onHomeDeliveryOrderFormLinkPress} />}
        />
      )}
    />
  );
}
