import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { RX_RESOURCE_NAME } from '@core/store/resourceNames';
import { formatPharmacySearchPhraseForDisplay, type Coordinates } from '@core/utils/location';
import { combineStrings } from '@core/utils/text';
import { DEFAULT_REGION_DELTA, type Region } from '@features/map/store';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { CloseIcon } from '@ui/icons/CloseIcon';
import { SearchIcon } from '@ui/icons/SearchIcon';
import { NoResultsPicture } from '@ui/pictures/NoResultsPicture';
import { Column } from '@ui/primitives/Box';

import { PHARMACY_LIST_TAB } from '../../core/constants';
import {
  comparePricesDrugCodeSelector,
  comparePricesDrugSummarySelector,
  comparePricesHasErrorSelector,
  comparePricesLastSearchSelector,
  comparePricesQuantitySelector,
} from '../../core/selectors/prices';
import {
  clearPharmacySearch,
  resetComparePriceSearchScreen,
  runDrugPriceSearchWithCurrentLocation,
  runDrugPriceSearchWithMapLocation,
  runDrugPriceSearchWithNewQuantity,
  runDrugPriceSearchWithSearchTerm,
} from '../../core/slice';
import { useCanRequest } from '../../core/useCanRequest';
import { SearchBody } from '../components/SearchBody';
import { SpecialtyDrugDetails } from '../drugs/SpecialtyDrugDetails';
import { PharmacyListTabController } from '../pharmacies/PharmacyListTabController';
import { PharmacySearchProgress } from '../pharmacies/PharmacySearchProgress';
import { PlaceField } from '../pharmacies/PlaceField';
import { usePharmacyResults } from '../pharmacies/usePharmacyResults';
import { ComparePriceDrugSummary } from '../prices/ComparePriceDrugSummary';
import { ComparePriceMap } from '../prices/ComparePriceMap';

const SpecialtyNotice = () => (
  <Column flexGrow={1} bg="$cardBackground">
    <PharmacyListTabController
      disabled
      activeTab={PHARMACY_LIST_TAB.HOME_DELIVERY}
      height={54}
      itemTextProps={{ color: '$textGrayColor' }}
      homeContent={<SpecialtyDrugDetails />}
    />
  </Column>
);

/** One drug's prices at the pharmacies around a place. The previous screen has started the search. */
export function ComparePrices({ route }: ScreenProps<'ComparePrices'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { favorite, isRunning, isComplete, isAtPosition, showsMap } = usePharmacyResults();
  const summary = useAppSelector(comparePricesDrugSummarySelector);
  const drugCode = useAppSelector(comparePricesDrugCodeSelector) ?? undefined;
  const quantity = useAppSelector(comparePricesQuantitySelector);
  const hasError = useAppSelector(comparePricesHasErrorSelector);
  const lastSearch = useAppSelector(comparePricesLastSearchSelector);
  const canSearch = useCanRequest(RX_RESOURCE_NAME.RX_SEARCH);
  const [isPlaceFieldOpen, setIsPlaceFieldOpen] = useState(false);
  const [region, setRegion] = useState<Region>();
  const [tab, setTab] = useState(route.params?.initialPharmacyListTab);
  // The results stay around the town that was searched, even if the member now picks another favorite.
  const [favoriteTown] = useState(() =>
    formatPharmacySearchPhraseForDisplay(combineStrings([favorite?.city, favorite?.state], ', ')),
  );
  const search = { drugCode, qty: quantity ?? summary?.quantity30Day };

  // However the screen is left, its results must not show up in the locator or under the next drug.
  useEffect(
    () => () => {
      dispatch(clearPharmacySearch());
      dispatch(resetComparePriceSearchScreen());
    },
    [dispatch],
  );

  const searchArea = (coordinates: Coordinates) => {
    dispatch(runDrugPriceSearchWithMapLocation({ ...search, coordinates }));
    setRegion({ ...coordinates, ...DEFAULT_REGION_DELTA });
  };

  const message = () => {
    if (hasError) {
      return (
        <ErrorScreen
          heading={t('screens.comparePrices.errorHeading')}
          text={t('screens.comparePrices.errorSubHeading')}
          onRetry={lastSearch && canSearch ? () => dispatch(lastSearch) : undefined}
        />
      );
    }
    if (summary?.specialtyDrug) return <SpecialtyNotice />;
    return isComplete ? (
      <ErrorScreen
        image={<NoResultsPicture />}
        heading={t('components.comparePriceMap.noResults.heading')}
        text={t('components.comparePriceMap.noResults.subHeading')}
      />
    ) : null;
  };

  const body = () => {
    if (isRunning) return <PharmacySearchProgress />;
    if (hasError || summary?.specialtyDrug || !showsMap) return <SearchBody>{message()}</SearchBody>;
    return (
      <ComparePriceMap
        favoriteTown={favoriteTown}
        tab={tab}
        onListTabChange={setTab}
        initialRegion={region}
        onRunMapLocationSearch={searchArea}
      />
    );
  };

  const placeLabel = t('screens.comparePrices.inputLabel');
  const placeToggle = {
    testID: 'compare-prices-place-toggle',
    element: isPlaceFieldOpen ? <CloseIcon /> : <SearchIcon color="$buttonColor" />,
    'aria-label': isPlaceFieldOpen ? t('controls.close') : placeLabel,
    'aria-expanded': isPlaceFieldOpen,
    onPress: () => setIsPlaceFieldOpen(!isPlaceFieldOpen),
  };

  return (
    <BaseScreen
      screenTitle={t('screens.comparePrices.title')}
      embedInScrollView={false}
      headerRight={isPlaceFieldOpen || !summary?.specialtyDrug ? placeToggle : undefined}
      customSubHeader={
        <Column borderTopWidth={1} borderBottomWidth={summary ? 1 : 0} borderColor="$cardBorderColor">
          {isPlaceFieldOpen ? (
            <PlaceField
              label={placeLabel}
              disabled={isRunning}
              isAtPosition={isAtPosition}
              onSearchText={(searchTerm) =>
                dispatch(runDrugPriceSearchWithSearchTerm({ ...search, searchTerm }))
              }
              onSearchPosition={(coordinates) =>
                dispatch(runDrugPriceSearchWithCurrentLocation({ ...search, coordinates }))
              }
            />
          ) : null}
          {summary ? (
            <ComparePriceDrugSummary
              summary={summary}
              isEditDisabled={isRunning}
              onQuantityChange={(quantity) => dispatch(runDrugPriceSearchWithNewQuantity({ quantity }))}
            />
          ) : null}
        </Column>
      }
    >
      {body()}
    </BaseScreen>
  );
}
