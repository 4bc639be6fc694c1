import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAppDispatch } from '@core/store/hooks';
import type { Coordinates } from '@core/utils/location';
import { DEFAULT_REGION_DELTA, type Region } from '@features/map/store';
import { cityStateInputError } from '@features/pharmacy/search/locationInput';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LocationSearchPicture } from '@ui/pictures/LocationSearchPicture';

import type { PharmacyListTab } from '../../core/constants';
import {
  runPharmacySearch,
  runPharmacySearchWithCurrentLocation,
  runPharmacySearchWithMapLocation,
} from '../../core/slice';
import { SearchBody } from '../components/SearchBody';

import { LocationMapLandingContent } from './LocationMapLandingContent';
import { PharmacySearchMap } from './PharmacySearchMap';
import { PharmacySearchProgress } from './PharmacySearchProgress';
import { PlaceField } from './PlaceField';
import { usePharmacyResults } from './usePharmacyResults';

interface PharmacySearchProps {
  pharmacyListTab?: PharmacyListTab;
  onHomeDeliveryOrderFormLinkPress: () => void;
}

/** The pharmacy locator: a place field, then the results on a map. */
export function PharmacySearch(props: PharmacySearchProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { locations, phrase, isRunning, isComplete, isAtPosition, showsMap } = usePharmacyResults();
  const [region, setRegion] = useState<Region>();

  const searchArea = (coordinates: Coordinates) => {
    dispatch(runPharmacySearchWithMapLocation({ coordinates }));
    setRegion({ ...coordinates, ...DEFAULT_REGION_DELTA });
  };

  const content = () => {
    if (isRunning) return <PharmacySearchProgress />;
    if (showsMap)
      return <PharmacySearchMap {...props} initialRegion={region} onRunMapLocationSearch={searchArea} />;
    return (
      <SearchBody>
        {isComplete ? (
          <ErrorScreen
            image={<LocationSearchPicture />}
            heading={t('components.pharmacySearchMap.noResults.heading')}
            text={t('components.pharmacySearchMap.noResults.subheading')}
          />
        ) : (
          <LocationMapLandingContent />
        )}
      </SearchBody>
    );
  };

  return (
    <>
      {isComplete && locations.length > 0 ? null : (
        <PlaceField
          // After a lookup of one pharmacy, the phrase is its NPI.
          initialText={cityStateInputError(phrase) ? '' : phrase}
          isAtPosition={isAtPosition}
          onSearchText={(searchTerm) => dispatch(runPharmacySearch({ searchTerm }))}
          onSearchPosition={(coordinates) => dispatch(runPharmacySearchWithCurrentLocation({ coordinates }))}
        />
      )}
      {content()}
    </>
  );
}
