import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';

import { useAppNavigation } from '@core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LoadingScreen } from '@ui/components/LoadingScreen';
import { ClaimsEmptyPicture } from '@ui/pictures/ClaimsEmptyPicture';
import { Column } from '@ui/primitives/Box';

import {
  clinicalReviewsErrorSelector,
  clinicalReviewsListSelector,
  clinicalReviewsLoadingSelector,
} from '../../../core/selectors/reviews';
import { getClinicalReviews } from '../../../core/slice';
import { PHARMACY_ROUTE_NAMES } from '../../../routes';
import { ClinicalReviewCard } from '../components/ClinicalReviewCard';
import type { ClinicalReviewCase } from '../types';

export function ClinicalReviewsEmpty() {
  const { t } = useTranslation();
  return (
    <ErrorScreen
      image={<ClaimsEmptyPicture />}
      heading={t('screens.clinicalReviews.emptyTitle')}
      text={t('screens.clinicalReviews.emptySubtitle')}
    />
  );
}

export function ClinicalReviewsList({ clinicalReviews }: { clinicalReviews: readonly ClinicalReviewCase[] }) {
  const navigation = useAppNavigation();
  const open = (review: ClinicalReviewCase) =>
    navigation.navigate(PHARMACY_ROUTE_NAMES.CLINICAL_REVIEW_DETAILS, { review });
  return (
    <Column py={16} gap={16}>
      {clinicalReviews.map((review, index) => (
        <ClinicalReviewCard key={index} review={review} onCardPress={open} />
      ))}
    </Column>
  );
}

/** The family's clinical reviews, newest first. They are loaded with the pharmacy home document. */
export function ClinicalReviews() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const reviews = useAppSelector(clinicalReviewsListSelector);
  const isLoading = useAppSelector(clinicalReviewsLoadingSelector);
  const hasError = useAppSelector(clinicalReviewsErrorSelector);
  const reload = () => dispatch(getClinicalReviews());

  const retryIfFailed = useEffectEvent(() => {
    if (hasError && !isLoading) reload();
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) retryIfFailed();
  }, [isFocused]);

  const content = () => {
    if (isLoading) return <LoadingScreen />;
    if (hasError) {
      return (
        <ErrorScreen
          heading={t('screens.clinicalReviews.errorTitle')}
          text={t('screens.clinicalReviews.errorSubtitle')}
          onRetry={reload}
        />
      );
    }
    return reviews.length > 0 ? <ClinicalReviewsList clinicalReviews={reviews} /> : <ClinicalReviewsEmpty />;
  };

  return (
    <BaseScreen screenTitle={t('screens.clinicalReviews.title')} onRefresh={reload}>
      {content()}
    </BaseScreen>
  );
}
