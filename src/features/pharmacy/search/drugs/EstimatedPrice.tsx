import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAppNavigation } from '@core/navigation/routes';
import { useAppSelector } from '@core/store/hooks';
import { numberToCurrency } from '@core/utils/numbers';
import { Row } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';
import { Separator } from '@ui/primitives/Separator';

import { favoritePharmacyLocationSelector } from '../../core/selectors/favorite';
import { isLocated } from '../../core/transforms/prices';
import type { DrugDetails } from '../../core/types/drugs';
import { InfoButton } from '../components/InfoButton';
import { PharmacySearchLocationCard } from '../pharmacies/PharmacyLocationCard';
import { Price } from '../prices/Price';
import { PriceLine } from '../prices/PriceLine';

import { InfoSheet } from './InfoSheet';
import { useFavoritePrice } from './useFavoritePrice';

/** The 30-day price at the favorite pharmacy, or else at the closest one, and how it adds up. */
export function EstimatedPrice({ details, quantity }: { details: DrugDetails; quantity?: number }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const favorite = useAppSelector(favoritePharmacyLocationSelector);
  const atFavorite = useFavoritePrice(details, quantity);
  const [isSheetOpen, setIsSheetOpen] = useState(false);

  const { covered, specialtyDrug, pharmacies } = details;
  // The first entry may be mail order, which is priced for 90 days.
  const closest = pharmacies.find(isLocated);
  const price = favorite ? atFavorite.price : closest;
  const hasBreakdown = !specialtyDrug && covered && closest && !atFavorite.isLoading;
  const showsFavorite = favorite && !specialtyDrug;

  const amount = (value: number | undefined, sign = '') =>
    value === undefined ? t('screens.drugDetails.notAvailable') : sign + numberToCurrency(value);
  const youPay = specialtyDrug
    ? t('screens.drugDetails.notAvailableSpecialtyDrug')
    : amount(covered ? price?.yourTotalPay : undefined);
  const title = t('screens.drugDetails.estimatedPrice');
  const shownQuantity = quantity ?? t('screens.drugDetails.notAvailable');
  const quantityLine = `${t('screens.drugDetails.thirtyDay')}: ${t('screens.drugDetails.quantity')} ${shownQuantity}`;

  return (
    <>
      <Row alignItems="center">
        <Heading flexShrink={1}>{title}</Heading>
        {hasBreakdown ? (
          <InfoButton label={t('controls.about', { name: title })} onPress={() => setIsSheetOpen(true)} />
        ) : null}
      </Row>
      <PriceLine label={quantityLine} value={showsFavorite ? undefined : youPay} isBold />
      {showsFavorite ? (
        <PharmacySearchLocationCard
          testID="favorite-pharmacy-card"
          location={favorite}
          titleDescription={t('screens.drugDetails.myPharmacy')}
          isElevated
          containerStackProps={{ marginHorizontal: 0, paddingHorizontal: 12 }}
          rightContent={<Price>{atFavorite.isLoading ? undefined : youPay}</Price>}
          onPress={() => navigation.navigate('PharmacyDetail', { location: favorite })}
        />
      ) : null}
      <InfoSheet
        title={t('screens.drugDetails.estimatedPricePanel.generalEstimatedPrice')}
        height={70}
        open={isSheetOpen}
        onClose={() => setIsSheetOpen(false)}
      >
        <Paragraph fontWeight="700">{quantityLine}</Paragraph>
        <PriceLine
          label={t('screens.drugDetails.estimatedPricePanel.totalPrice')}
          value={amount(price?.totalCost)}
        />
        <PriceLine
          label={t('screens.drugDetails.estimatedPricePanel.paidByPlan')}
          value={amount(price?.planPaid, '-')}
        />
        <Separator />
        <PriceLine label={t('screens.drugDetails.estimatedPricePanel.yourCost')} value={youPay} isBold />
        <Paragraph size="$2" mt={8}>
          {t('screens.drugDetails.priceDisclaimer')}
        </Paragraph>
      </InfoSheet>
    </>
  );
}
