import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { useAppDispatch } from '@core/store/hooks';
import { BaseScreen } from '@ui/components/BaseScreen';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { fetchClinicalReviewDocumentSearch } from '../../../core/slice';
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
  const dispatch = useAppDispatch();
  const { review } = route.params;
  const reviewDetails = mapClinicalReviewDetails(review);
  const openDocument = (id: string) => {
    const document = { documentId: encodeURIComponent(id) };
    dispatch(fetchClinicalReviewDocumentSearch(document));
    navigation.navigate(PHARMACY_ROUTE_NAMES.CLINICAL_REVIEW_DOCUMENT, document);
  };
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
          onDocumentDownload={openDocument}
        />
        <TitledBlock title={t('screens.clinicalReviewDetails.questions')}>
          <Paragraph>{t('screens.clinicalReviewDetails.questionsInfo')}</Paragraph>
        </TitledBlock>
      </Column>
    </BaseScreen>
  );
}
