import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { BaseScreen } from '@ui/components/BaseScreen';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { PHARMACY_ROUTE_NAMES } from '../../../routes';
import { RequestDetails, TitledBlock } from '../components/RequestDetails';
import { Summary } from '../components/Summary';
import {
  getCaseOutcomeDescriptions,
  getClinicalReviewDocumentDetails,
  getRequestorFromReview,
  getUniqueProgramTypeCodes,
  mapClinicalReviewDetails,
} from '../reviewDetails';

export function ClinicalReviewDetails({ navigation, route }: ScreenProps<'ClinicalReviewDetails'>) {
  const { t } = useTranslation();
  const { review } = route.params;
  const reviewDetails = mapClinicalReviewDetails(review);
  return (
    <BaseScreen screenTitle={t('screens.clinicalReviewDetails.title')}>
      <Summary reviewDetails={reviewDetails} />
      <Column p={20} pb={32} gap={24}>
        <RequestDetails
          reviewDetails={reviewDetails}
          programTypeCodes={getUniqueProgramTypeCodes(review)}
          caseOutcomeDescriptions={getCaseOutcomeDescriptions(review)}
          requestorInfo={getRequestorFromReview(review)}
          documentDetails={getClinicalReviewDocumentDetails(review)}
          onDocumentDownload={() => navigation.navigate(PHARMACY_ROUTE_NAMES.CLINICAL_REVIEW_DOCUMENT)}
        />
        <TitledBlock title={t('screens.clinicalReviewDetails.questions')}>
          <Paragraph>{t('screens.clinicalReviewDetails.questionsInfo')}</Paragraph>
        </TitledBlock>
      </Column>
    </BaseScreen>
  );
}
