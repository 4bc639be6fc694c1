import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { RX_RESOURCE_NAME } from '@core/store/resourceNames';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LoadingScreen } from '@ui/components/LoadingScreen';
import { SegmentedControl } from '@ui/components/SegmentedControl';
import { ActiveFilterSubHeader } from '@ui/filters/components/ActiveFilterSubHeader';
import { FilterIcon } from '@ui/filters/components/FilterIcon';
import { useIsDarkMode } from '@ui/theme/ThemeProvider';

import { MEDICINE_CABINET_PAST_MEDICINE } from '../../../core/constants';
import {
  medicineCabinetMedicationsErrorSelector,
  medicineCabinetMedicationsLoadingSelector,
} from '../../../core/selectors/cabinet';
import {
  currentFilteredPrescriptionsSelector,
  medicineCabinetAllMedicationsSelector,
  pastFilteredPrescriptionsSelector,
  prescriptionActiveFiltersSelector,
  showRxFiltersAppliedButtonSelector,
  totalCurrentPrescriptionsSelector,
  totalPastPrescriptionsSelector,
} from '../../../core/selectors/prescriptions';
import { fetchMedicineCabinet, setActiveRxFilters } from '../../../core/slice';
import type { PrescriptionRow } from '../../../core/types/cabinet';
import { useCanRequest } from '../../../core/useCanRequest';
import { PHARMACY_ROUTE_NAMES } from '../../../routes';
import { PharmacyRxList } from '../components/PharmacyRxList';
import { rxDetailsParams } from '../prescriptionRow';

const { CURRENT, PAST } = MEDICINE_CABINET_PAST_MEDICINE;

/** The medicine cabinet: the family's current and past prescriptions. */
export function PharmacyRx({ navigation }: ScreenProps<'PharmacyRx'>) {
  const { t } = useTranslation();
  const isDark = useIsDarkMode();
  const dispatch = useAppDispatch();
  const [segment, setSegment] = useState<string>(CURRENT);
  const isCurrent = segment === CURRENT;

  const count = useAppSelector(medicineCabinetAllMedicationsSelector).length;
  const isLoading = useAppSelector(medicineCabinetMedicationsLoadingSelector);
  const hasError = useAppSelector(medicineCabinetMedicationsErrorSelector);
  const canRetry = useCanRequest(RX_RESOURCE_NAME.MEDICATION_CABINET_MEDICATIONS);
  const current = useAppSelector(currentFilteredPrescriptionsSelector);
  const past = useAppSelector(pastFilteredPrescriptionsSelector);
  const segmentCount = useAppSelector(
    isCurrent ? totalCurrentPrescriptionsSelector : totalPastPrescriptionsSelector,
  );
  const hasActiveFilters = useAppSelector(showRxFiltersAppliedButtonSelector);
  const resetKey = JSON.stringify(useAppSelector(prescriptionActiveFiltersSelector));
  const canFilter = count > 1 && !isLoading;
  const hasLists = count > 0 && !isLoading && !hasError;

  const onPharmacyCardPress = useCallback(
    (row: PrescriptionRow) =>
      navigation.navigate(PHARMACY_ROUTE_NAMES.PHARMACY_RX_DETAILS, rxDetailsParams(row)),
    [navigation],
  );
  const list = { hasActiveFilters, resetKey, onPharmacyCardPress };

  const subHeader = (
    <>
      <SegmentedControl
        mx={20}
        mb={12}
        items={[
          { label: t('screens.pharmacyRx.segmentLabel.current'), value: CURRENT },
          { label: t('screens.pharmacyRx.segmentLabel.past'), value: PAST },
        ]}
        value={segment}
        onValueChange={setSegment}
      />
      {hasActiveFilters && (
        <ActiveFilterSubHeader
          label={t('screens.pharmacyRx.activeFiltersSubHeader', {
            filteredRxLength: (isCurrent ? current : past).length,
            rxLength: segmentCount,
          })}
          onClearPress={() => dispatch(setActiveRxFilters({}))}
        />
      )}
    </>
  );

  return (
    <BaseScreen
      screenTitle={t('screens.pharmacyRx.title')}
      embedInScrollView={!hasLists}
      customSubHeader={hasLists ? subHeader : undefined}
      headerRight={{
        element: <FilterIcon isActive={hasActiveFilters} isDarkMode={isDark} isDisabled={!canFilter} />,
        'aria-label': t('components.prescriptionFilters.screenHeader'),
        disabled: !canFilter,
        onPress: () => navigation.navigate(PHARMACY_ROUTE_NAMES.PRESCRIPTION_FILTERS),
      }}
    >
      {isLoading && <LoadingScreen />}
      {hasError && !isLoading && (
        <ErrorScreen
          heading={t('screens.pharmacyRx.errorHeading')}
          text={t('screens.pharmacyRx.errorSubheading')}
          onRetry={canRetry ? () => dispatch(fetchMedicineCabinet()) : undefined}
        />
      )}
      {hasLists && (
        <>
          <PharmacyRxList
            {...list}
            testID="current-prescriptions"
            prescriptions={current}
            showList={isCurrent}
            emptyStateHeading={t('screens.pharmacyRx.noCurrentPrescriptions')}
            emptyStateText={t('screens.pharmacyRx.noCurrentPrescriptionsSubText')}
          />
          <PharmacyRxList
            {...list}
            testID="past-prescriptions"
            prescriptions={past}
            showList={!isCurrent}
            emptyStateHeading={t('screens.pharmacyRx.noPastPrescriptions')}
            emptyStateText={t('screens.pharmacyRx.noPastPrescriptionsSubText')}
          />
        </>
      )}
    </BaseScreen>
  );
}
