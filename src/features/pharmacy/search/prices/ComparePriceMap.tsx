import { useTranslation } from 'react-i18next';

import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import type { Coordinates } from '@core/utils/location';
import type { Region } from '@features/map/store';
import { Paragraph } from '@ui/primitives/Paragraph';

import { NOT_AVAILABLE, type PharmacyListTab } from '../../core/constants';
import {
  comaprePricesIsFavoritePharmacySearchSelector,
  comparePriceMailOrderEstimatedPriceSelector,
  comparePricesDrugCodeSelector,
  comparePricesDrugSummarySelector,
  comparePricesIs90DayPriceSelector,
  drugPriceDetail30DayResponseSelector,
} from '../../core/selectors/prices';
import { loadDrugPriceSearchNextPage, updateComparePriceSearchScreen } from '../../core/slice';
import type { UIPharmacyLocation } from '../../core/types/pharmacies';
import { useFavoritePrice } from '../drugs/useFavoritePrice';
import { HomeDelivery } from '../homeDelivery/HomeDelivery';
import { useOrderForm } from '../homeDelivery/useOrderForm';
import { PharmacyList } from '../pharmacies/PharmacyList';
import { PharmacyListTabController } from '../pharmacies/PharmacyListTabController';
import { PharmacyResultsMap } from '../pharmacies/PharmacyResultsMap';
import { usePharmacyResults } from '../pharmacies/usePharmacyResults';

import { Price } from './Price';
import { SupplySwitch } from './SupplySwitch';

interface ComparePriceMapProps {
  /** Names the place of a search around the favorite pharmacy. */
  favoriteTown: string;
  tab?: PharmacyListTab;
  onListTabChange: (tab: PharmacyListTab) => void;
  initialRegion?: Region;
  onRunMapLocationSearch: (center: Coordinates) => void;
}

/** The comparison's map, with the price for 30 or 90 days on every card. */
export function ComparePriceMap({ favoriteTown, tab, onListTabChange, ...props }: ComparePriceMapProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const orderForm = useOrderForm();
  const { favorite, locations, placeLabel } = usePharmacyResults();
  const is90DayPrice = useAppSelector(comparePricesIs90DayPriceSelector);
  const mailOrderPrice = useAppSelector(comparePriceMailOrderEstimatedPriceSelector);
  const drugCode = useAppSelector(comparePricesDrugCodeSelector) ?? undefined;
  const prices = useAppSelector(drugPriceDetail30DayResponseSelector);
  const recommended30DayQty = prices?.pharmacyDrugPrices.at(0)?.recommended30DayQty;
  const quantity = useAppSelector(comparePricesDrugSummarySelector)?.quantity30Day;
  const { isLoading: isFavoriteLoading } = useFavoritePrice({ drugCode, recommended30DayQty }, quantity);
  const isAroundFavorite = useAppSelector(comaprePricesIsFavoritePharmacySearchSelector);

  const priceIn = (location?: UIPharmacyLocation) => {
    const price = is90DayPrice ? location?.meta?.days90Price : location?.meta?.days30Price;
    return price === NOT_AVAILABLE ? undefined : price;
  };
  const priceOf = (location: UIPharmacyLocation) => {
    const notAvailable = t('screens.drugDetails.notAvailable');
    if (location.pharmacyId !== favorite?.pharmacyId) return priceIn(location) ?? notAvailable;
    // Until the favorite's own price arrives, use the one in the results, if there is one.
    const listed = priceIn(locations.find(({ pharmacyId }) => pharmacyId === favorite.pharmacyId));
    return isFavoriteLoading ? listed : (priceIn(favorite) ?? listed ?? notAvailable);
  };
  const hasResults = locations.length > 0;

  return (
    <PharmacyResultsMap
      {...props}
      listTitle={t('components.comparePriceMap.pharmacyList.title')}
      onLoadMore={() => dispatch(loadDrugPriceSearchNextPage())}
      renderPrice={(location) => <Price>{priceOf(location)}</Price>}
      renderList={(actions) => (
        <PharmacyListTabController
          mb={12}
          activeTab={tab}
          onValueChange={onListTabChange}
          homeContent={
            <HomeDelivery averagePrice={mailOrderPrice} onOrderFormLinkPress={() => orderForm.open()} />
          }
          pharmacyContent={
            <>
              {hasResults ? (
                <SupplySwitch
                  is90DayPrice={is90DayPrice}
                  onChange={(isOn) => dispatch(updateComparePriceSearchScreen({ is90DayPrice: isOn }))}
                />
              ) : null}
              <PharmacyList
                {...actions}
                searchTypeLabel={(isAroundFavorite && favoriteTown) || placeLabel}
                priceOf={priceOf}
              />
              {hasResults ? (
                <Paragraph size="$2" mt={12}>
                  {t('components.comparePriceListContent.priceDisclaimer')}
                </Paragraph>
              ) : null}
            </>
          }
        />
      )}
    />
  );
}
