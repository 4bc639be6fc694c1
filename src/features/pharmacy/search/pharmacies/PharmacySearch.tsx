import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';

import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import type { Coordinates } from '@core/utils/location';
import { DEFAULT_REGION_DELTA } from '@features/map/store';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LocationSearchPicture } from '@ui/pictures/LocationSearchPicture';

import type { PharmacyListTab } from '../../core/constants';
import { pharmacySearchMapLocationSelector } from '../../core/selectors/pharmacySearch';
import {
  runPharmacySearch,
  runPharmacySearchWithCurrentLocation,
  runPharmacySearchWithMapLocation,
} from '../../core/slice';
import { SearchBody } from '../components/SearchBody';
import { cityStateInputError } from '../locationInput';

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
  const { locations, phrase, isRunning, isComplete, isAtPosition, isMapArea, showsMap } =
    usePharmacyResults();
  // From the store, because the error screen replaces this component until a retry.
  const center = useAppSelector(pharmacySearchMapLocationSelector);
  const region = useMemo(
    () => (isMapArea && center ? { ...center, ...DEFAULT_REGION_DELTA } : undefined),
    [center, isMapArea],
  );

  const searchArea = (coordinates: Coordinates) =>
    dispatch(runPharmacySearchWithMapLocation({ coordinates }));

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
