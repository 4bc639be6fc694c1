import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { DownloadScreen } from '@ui/components/DownloadScreen';

import {
  clinicalReviewDocumentErrorSelector,
  clinicalReviewDocumentLoadingSelector,
  clinicalReviewDocumentSelector,
} from '../../../core/selectors/reviews';
import { fetchClinicalReviewDocumentSearch } from '../../../core/slice';

/** Follows the download that the tracker's document link started. */
export function ClinicalReviewDocument({ route }: ScreenProps<'ClinicalReviewDocument'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  return (
    <DownloadScreen
      testID="clinical-review-document"
      title={t('screens.clinicalReviewDocument.title')}
      path={useAppSelector(clinicalReviewDocumentSelector)}
      isLoading={useAppSelector(clinicalReviewDocumentLoadingSelector)}
      isError={useAppSelector(clinicalReviewDocumentErrorSelector)}
      onReload={() => dispatch(fetchClinicalReviewDocumentSearch(route.params))}
      successMessage={t('screens.clinicalReviewDocument.downloadSuccessful')}
      error={{
        heading: t('screens.clinicalReviewDocument.error.heading'),
        text: t('screens.clinicalReviewDocument.error.text'),
      }}
    />
  );
}
