import { useTranslation } from 'react-i18next';

import { useAppSelector } from '@core/store/hooks';
import { DownloadScreen } from '@ui/components/DownloadScreen';

import {
  clinicalReviewDocumentErrorSelector,
  clinicalReviewDocumentLoadingSelector,
  clinicalReviewDocumentSelector,
} from '../../../core/selectors/reviews';

/** Follows the download that the tracker's document link started. */
export function ClinicalReviewDocument() {
  const { t } = useTranslation();
  return (
    <DownloadScreen
      testID="clinical-review-document"
      title={t('screens.clinicalReviewDocument.title')}
      path={useAppSelector(clinicalReviewDocumentSelector)}
      isLoading={useAppSelector(clinicalReviewDocumentLoadingSelector)}
      isError={useAppSelector(clinicalReviewDocumentErrorSelector)}
      successMessage={t('screens.clinicalReviewDocument.downloadSuccessful')}
      error={{
        heading: t('screens.clinicalReviewDocument.error.heading'),
        text: t('screens.clinicalReviewDocument.error.text'),
      }}
    />
  );
}
