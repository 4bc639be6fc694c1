import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';

import { useAppNavigation } from '@core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { RX_RESOURCE_NAME } from '@core/store/resourceNames';
import { Card } from '@ui/components/Card';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { HomeSectionError } from '@ui/components/HomeSectionError';
import { LeftAlignCarouselImpl } from '@ui/components/LeftAlignCarousel';
import { Section } from '@ui/components/Section';
import { MedicationSearchPicture } from '@ui/pictures/MedicationSearchPicture';
import { Column } from '@ui/primitives/Box';

import { PharmacyRxCard, rxCardProps, rxDetailsParams } from '../../records/public';
import { PHARMACY_ROUTE_NAMES } from '../../routes';
import {
  medicineCabinetMedicationsErrorSelector,
  medicineCabinetMedicationsLoadingSelector,
} from '../selectors/cabinet';
import { pharmacyResourcesLoadingSelector } from '../selectors/home';
import {
  allCurrentPrescriptionsNdcSelector,
  currentPrescriptionsSelector,
  medicineCabinetAllMedicationsSelector,
} from '../selectors/prescriptions';
import { fetchMedicineCabinet, fetchMedicineCabinetId } from '../slice';
import type { PrescriptionRow } from '../types/cabinet';
import { useCanRequest } from '../useCanRequest';

import { LoadingCard } from './LoadingCard';

const maxCards = 3;
const carouselHeight = 240;

/** Loads the product ids that match savings opportunities to the current prescriptions. */
function useProductIds(isCabinetLoading: boolean) {
  const dispatch = useAppDispatch();
  const ndcs = useAppSelector(allCurrentPrescriptionsNdcSelector);
  const load = useEffectEvent(() => {
    if (ndcs.length > 0) dispatch(fetchMedicineCabinetId({ ndcs }));
  });
  useEffect(() => {
    if (!isCabinetLoading) load();
  }, [isCabinetLoading]);
}

/** The newest current prescriptions, or the newest past ones if none is current. */
export function RecentPrescriptions() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const all = useAppSelector(medicineCabinetAllMedicationsSelector);
  const current = useAppSelector(currentPrescriptionsSelector);
  const isCabinetLoading = useAppSelector(medicineCabinetMedicationsLoadingSelector);
  const isHomeLoading = useAppSelector(pharmacyResourcesLoadingSelector);
  const hasFailed = useAppSelector(medicineCabinetMedicationsErrorSelector);
  const canRetry = useCanRequest(RX_RESOURCE_NAME.MEDICATION_CABINET_MEDICATIONS);
  useProductIds(isCabinetLoading);

  const shown = (current.length > 0 ? current : all).slice(0, maxCards);
  // The cabinet request starts only after the pharmacy home has loaded.
  const isLoading = isCabinetLoading || (isHomeLoading && all.length === 0);
  const isLoaded = all.length > 0 && !isLoading && !hasFailed;

  const renderCard = ({ item }: { item: PrescriptionRow }) => (
    <PharmacyRxCard
      {...rxCardProps(item)}
      isCarouselView
      onPress={() => navigation.navigate(PHARMACY_ROUTE_NAMES.PHARMACY_RX_DETAILS, rxDetailsParams(item))}
    />
  );

  const content = () => {
    if (isLoading) return <LoadingCard testID="rx-loading-results" minHeight={carouselHeight} />;
    if (hasFailed) {
      return (
        <Column mx={20} testID="pharmacy-prescription-error-card">
          <HomeSectionError
            title={t('screens.pharmacy.prescriptionsSection.errorHeading')}
            body={t('screens.pharmacy.prescriptionsSection.errorSubheading')}
            onPress={canRetry ? () => dispatch(fetchMedicineCabinet()) : undefined}
          />
        </Column>
      );
    }
    if (shown.length > 1)
      return (
        <LeftAlignCarouselImpl
          testID="pharmacy-prescription-carousel"
          data={shown}
          renderItem={renderCard}
          itemContainerProps={{ ml: 20 }}
        />
      );
    if (shown.length === 1) return <Column mx={20}>{renderCard({ item: shown[0] })}</Column>;
    return (
      <Card testID="pharmacy-empty-prescription-card">
        <ErrorScreen
          image={<MedicationSearchPicture width={108} height={88} />}
          imageBottomSpacing={16}
          heading={t('screens.pharmacyRx.noRecentPrescriptions')}
          text={t('screens.pharmacyRx.noRecentPrescriptionsSubText')}
        />
      </Card>
    );
  };

  return (
    <Section
      testID="pharmacy-prescription-section"
      heading={t('screens.pharmacy.medicineCabinet')}
      linkText={t('screens.pharmacy.seeAll')}
      linkTestID="medicine-cabinet-see-all"
      onPressLink={isLoaded ? () => navigation.navigate(PHARMACY_ROUTE_NAMES.PHARMACY_RX) : undefined}
    >
      {content()}
    </Section>
  );
}
