import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { ANALYTICS_CALL_VARIANTS } from '@core/analytics/analyticsTables';
import type { ScreenProps } from '@core/navigation/routes';
import { makePhoneCall } from '@core/utils/deviceLinks';
import { BaseScreen } from '@ui/components/BaseScreen';
import { SegmentedControlTab } from '@ui/components/SegmentedControlTab';
import { SkeletonContext } from '@ui/components/SkeletonContext';
import { EditIcon } from '@ui/icons/EditIcon';
import { Column } from '@ui/primitives/Box';

import { PHARMACY_ROUTE_NAMES } from '../../../routes';
import { DrugSearchLocationDialog } from '../../../search/drugs/public';
import { HeaderBlock } from '../../components/HeaderBlock';
import { PharmacyRxInfo } from '../../components/PharmacyRxInfo';
import { dosageOf } from '../../displayValues';
import { useGetPrescriptionSavings } from '../../savings/usePrescriptionSavings';
import { useClinicalReviewOf } from '../../useClinicalReviewOf';
import { DrugInfo } from '../components/DrugInfo';
import { FillInfo } from '../components/FillInfo';
import { NotesBottomSheet } from '../components/NotesBottomSheet';
import { SavingsCard } from '../components/SavingsCard';
import { useCompareRxPrices } from '../useCompareRxPrices';
import { useMedication } from '../useMedication';
import { useMedicationNote } from '../useMedicationNote';

export const RX_TABS = { FILL_INFO: 'fill-info', DRUG_INFO: 'drug-info' } as const;

/** One prescription: its fills, the drug's monograph and the member's note. */
export function PharmacyRxDetails({ navigation, route }: ScreenProps<'PharmacyRxDetails'>) {
  const { t } = useTranslation();
  const { medicationInfo, urls } = route.params;
  const [tab, setTab] = useState<string>(route.params.tab ?? RX_TABS.FILL_INFO);
  const [showNotes, setShowNotes] = useState(false);

  const { medication, medicationDetails, drugInfo } = useMedication(urls);
  const details = medicationDetails.data;
  const { clinicalReview, effectuationDate } = useClinicalReviewOf(medication);
  const { prescriptionSavings } = useGetPrescriptionSavings(medication?.nationalDrugCode, medication?.mid);
  // Savings that arrive later go below the rest, so that nothing moves under the member's finger.
  const [hadSavings] = useState(Boolean(prescriptionSavings));
  const { comparePrices, isLocating, locationDialogProps } = useCompareRxPrices(
    drugInfo.data?.drugDetails[0]?.drugCode,
    details?.specialtyDrug,
  );
  const noteProps = useMedicationNote(urls.medicationDetails?.href ?? '', details, {
    closeSheet: () => setShowNotes(false),
    reloadDetails: medicationDetails.reload,
  });

  const phoneNumber = details?.lastFillDetails.pharmacyPhoneNumber;
  const rxHistoryUrl = details?._links.rxHistorySummary?.href;
  const openSavings = () =>
    navigation.navigate(PHARMACY_ROUTE_NAMES.SAVINGS_OPPORTUNITIES, {
      rxssCategory: 'opportunities',
      medicationInfo: {
        ...medicationInfo,
        mid: medication?.mid,
        nationalDrugCode: medication?.nationalDrugCode,
      },
      dosageForm: medication?.dosageForm,
      dosageAmount: dosageOf(medication),
    });

  const savingsCard = prescriptionSavings ? (
    <SavingsCard savingsAmount={prescriptionSavings} onPress={openSavings} />
  ) : null;

  return (
    <BaseScreen
      screenTitle={t('screens.pharmacyRxDetails.title')}
      headerRight={{
        element: <EditIcon size={22} color={details ? '$buttonColor' : '$buttonColorDisabled'} />,
        'aria-label': t('screens.pharmacyRxDetails.viewNotes'),
        disabled: !details,
        onPress: () => setShowNotes(true),
      }}
      onRefresh={() => {
        medicationDetails.reload?.();
        drugInfo.reload?.();
      }}
    >
      <HeaderBlock borderBottomWidth={0} pb={8}>
        <SkeletonContext value={{ isLoading: medicationDetails.isLoading && !medication }}>
          <PharmacyRxInfo
            medicationInfo={medicationInfo}
            rxStatus={medication?.rxStatus}
            pastMedicineFlag={medication?.pastMedicineFlag}
            dosageForm={medication?.dosageForm}
            dosageStrengthAndUnit={dosageOf(medication)}
            clinicalReviewStatusCode={clinicalReview?.statusCode}
          />
        </SkeletonContext>
        {hadSavings ? savingsCard : null}
      </HeaderBlock>
      <SegmentedControlTab
        items={[
          { label: t('screens.pharmacyRxDetails.fillInfo.title'), value: RX_TABS.FILL_INFO },
          { label: t('screens.pharmacyRxDetails.drugInfo.title'), value: RX_TABS.DRUG_INFO },
        ]}
        value={tab}
        onValueChange={setTab}
      />
      <Column flexGrow={1} pt={24}>
        {tab === RX_TABS.DRUG_INFO ? (
          <DrugInfo
            drugInfo={drugInfo.data}
            isLoading={drugInfo.isLoading}
            hasError={drugInfo.hasError}
            onRetry={drugInfo.reload}
          />
        ) : (
          <FillInfo
            {...{ clinicalReview, effectuationDate }}
            medicationDetails={details}
            isLoading={medicationDetails.isLoading}
            hasError={medicationDetails.hasError}
            onRetry={() => {
              medicationDetails.reload?.();
              // Comparing prices needs the drug information too.
              if (drugInfo.hasError) drugInfo.reload?.();
            }}
            onPressComparePrices={comparePrices}
            isLocating={isLocating}
            onPressCallPharmacy={
              phoneNumber
                ? () => void makePhoneCall(phoneNumber, ANALYTICS_CALL_VARIANTS.PHARMACY)
                : undefined
            }
            onPressPastClaims={
              rxHistoryUrl
                ? () => navigation.navigate(PHARMACY_ROUTE_NAMES.PHARMACY_PAST_CLAIMS, { rxHistoryUrl })
                : undefined
            }
            onPressPharmacy={(pharmacyId) =>
              navigation.navigate(PHARMACY_ROUTE_NAMES.PHARMACY_DETAIL, { pharmacyId })
            }
            onPressClinicalApproval={() =>
              clinicalReview &&
              navigation.navigate(PHARMACY_ROUTE_NAMES.CLINICAL_REVIEW_DETAILS, { review: clinicalReview })
            }
            onPressClinicalReviewInfo={() =>
              navigation.navigate(PHARMACY_ROUTE_NAMES.CLINICAL_REVIEW_INFO_MODAL)
            }
          >
            {hadSavings ? null : savingsCard}
          </FillInfo>
        )}
      </Column>
      {/* Stays mounted while the details reload, so it keeps its draft and its modals close in order. */}
      <NotesBottomSheet key={urls.medicationDetails?.href} {...noteProps} {...{ showNotes, setShowNotes }} />
      <DrugSearchLocationDialog {...locationDialogProps} />
    </BaseScreen>
  );
}
