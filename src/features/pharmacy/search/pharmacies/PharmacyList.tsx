import { memo } from 'react';
import { useTranslation } from 'react-i18next';

import { useAppSelector } from '@core/store/hooks';
import { LIST_SHEET_POSITION, locationMapListSheetStateSelector } from '@features/map/store';
import { flatCard } from '@ui/components/Card';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LoadMoreButton } from '@ui/components/LoadMoreButton';
import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { LocationSearchPicture } from '@ui/pictures/LocationSearchPicture';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Separator } from '@ui/primitives/Separator';

import type { UIPharmacyLocation } from '../../core/types/pharmacies';
import { Price } from '../prices/Price';
import { useFirstRowsFirst } from '../useFirstRowsFirst';

import { PharmacySearchLocationCard } from './PharmacyLocationCard';
import type { ListActions } from './PharmacyResultsMap';
import { usePharmacyResults } from './usePharmacyResults';

interface RowProps {
  location: UIPharmacyLocation;
  hasPrice: boolean;
  price?: string;
  isFavorite?: boolean;
  onPress: ListActions['onLocationPress'];
}

/** How long the map takes to fit its pins and the sheet to slide in, in ms. */
const mapSettleTime = 400;

const raised = { marginHorizontal: 0, paddingHorizontal: 12, mb: 16 };
/** Keeps the prices clear of the sheet's floating button, which then covers only an arrow. */
const roomForButton = 26;

const PharmacyRow = memo(function PharmacyRow({
  location,
  hasPrice,
  price,
  isFavorite = false,
  onPress,
}: RowProps) {
  const { t } = useTranslation();
  return (
    <>
      <PharmacySearchLocationCard
        location={location}
        testID={isFavorite ? 'favorite-pharmacy-card' : undefined}
        titleDescription={isFavorite ? t('screens.pharmacy.myPharmacy') : undefined}
        isElevated={isFavorite}
        containerStackProps={isFavorite ? raised : flatCard}
        additionalOpenStatusLineContent={
          hasPrice ? (
            <Column mr={roomForButton}>
              <Price>{price}</Price>
            </Column>
          ) : undefined
        }
        rightContent={<ChevronIcon />}
        onPress={() => onPress(location)}
      />
      {isFavorite ? null : <Separator />}
    </>
  );
});

interface PharmacyListProps extends ListActions {
  /** The place that was searched. */
  searchTypeLabel: string;
  /** Returns nothing while the price is still loading. */
  priceOf?: (location: UIPharmacyLocation) => string | undefined;
}

/** The favorite pharmacy, the number of results and one card for each. The sheet around it scrolls. */
export function PharmacyList({
  searchTypeLabel,
  priceOf,
  onLocationPress,
  onLoadMorePress,
}: PharmacyListProps) {
  const { t } = useTranslation();
  const { favorite, locations, total, hasMore, isLoadingMore } = usePharmacyResults();
  const isSheetFull = useAppSelector(
    (state) => locationMapListSheetStateSelector(state).position === LIST_SHEET_POSITION.FULL,
  );
  // The cards below the edge of a short sheet wait for the map.
  const shown = useFirstRowsFirst(locations, isSheetFull ? 10 : 4, isSheetFull ? 0 : mapSettleTime);

  if (locations.length === 0) {
    return (
      <ErrorScreen
        image={<LocationSearchPicture width={110} height={90} />}
        imageBottomSpacing={12}
        heading={t('components.pharmacyListContent.noResults.heading')}
        text={t('components.pharmacyListContent.noResults.subHeading')}
      />
    );
  }

  return (
    <Column testID="pharmacy-list-content">
      {favorite ? (
        <PharmacyRow
          location={favorite}
          hasPrice={Boolean(priceOf)}
          price={priceOf?.(favorite)}
          isFavorite
          onPress={onLocationPress}
        />
      ) : null}
      <Paragraph role="status" size="$3" mb={10}>
        {t('components.pharmacyListContent.pharmacies.resultsNear', {
          count: total,
          searchType: searchTypeLabel,
        })}
      </Paragraph>
      <Separator />
      {shown.map((location) => (
        <PharmacyRow
          key={location.pharmacyId}
          location={location}
          hasPrice={Boolean(priceOf)}
          price={priceOf?.(location)}
          onPress={onLocationPress}
        />
      ))}
      {hasMore ? <LoadMoreButton isLoading={isLoadingMore} onPress={onLoadMorePress} /> : null}
    </Column>
  );
}
