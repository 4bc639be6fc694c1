import { useTranslation } from 'react-i18next';

import { Heading } from '@ui/primitives/Paragraph';

import { DRUG_LIST_VALUES } from '../../core/constants';
import { generateCoverageRequirementsMessage } from '../../core/transforms/drugTexts';
import type { DrugDetails } from '../../core/types/drugs';

import { CoverageInfoMessage } from './CoverageInfoMessage';
import { hasRequirements } from './coverage';

export function CoverageMessages({ details }: { details: DrugDetails }) {
  const { t } = useTranslation();
  const { covered, drugList, quantityLimit, priorauth, stepTherapy } = details;
  const requirements = generateCoverageRequirementsMessage(quantityLimit, priorauth, stepTherapy);
  return (
    <>
      <Heading>{t('screens.drugDetails.coverageInformationMessages')}</Heading>
      {covered ? (
        <CoverageInfoMessage icon="success" message={t('screens.drugDetails.drugCoveredMessage')} />
      ) : (
        <CoverageInfoMessage icon="error" message={t('screens.drugDetails.drugNotCoveredMessage')} />
      )}
      {drugList === DRUG_LIST_VALUES.ON_LIST ? (
        <CoverageInfoMessage icon="success" message={t('screens.drugDetails.drugOnListMessage')} />
      ) : (
        <CoverageInfoMessage icon="error" message={t('screens.drugDetails.drugNotOnListMessage')} />
      )}
      {covered && hasRequirements(details) ? (
        <CoverageInfoMessage
          icon="warning"
          message={`${t('screens.drugDetails.coverageRequirementsMessage')} ${requirements}.`}
        />
      ) : null}
    </>
  );
}
