import { useTranslation } from 'react-i18next';

import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LoadingScreen } from '@ui/components/LoadingScreen';
import { Section } from '@ui/components/Section';

import { filterMonographDetails } from '../../../core/transforms/drugTexts';
import type { DrugInfoResponse } from '../../../core/types/cabinet';

import { DrugInfoAccordion } from './DrugInfoAccordion';

interface DrugInfoProps {
  drugInfo?: DrugInfoResponse;
  isLoading: boolean;
  hasError: boolean;
  onRetry?: () => void;
}

/** The "Drug Info" tab of a prescription. */
export function DrugInfo({ drugInfo, isLoading, hasError, onRetry }: DrugInfoProps) {
  const { t } = useTranslation();
  if (isLoading) return <LoadingScreen />;
  if (hasError) {
    return (
      <ErrorScreen
        heading={t('screens.pharmacyRxDetails.drugInfo.error.heading')}
        text={t('screens.pharmacyRxDetails.drugInfo.error.description')}
        onRetry={onRetry}
      />
    );
  }
  const monograph = drugInfo?.monographDetails;
  return (
    <Section heading={t('screens.pharmacyRxDetails.drugInfo.generalDrugInfo')}>
      <DrugInfoAccordion
        monographDetails={monograph}
        monographDetailsMap={filterMonographDetails(monograph)}
      />
    </Section>
  );
}
