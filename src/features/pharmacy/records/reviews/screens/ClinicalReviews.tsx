import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';

import { useAppNavigation } from '@core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { RX_RESOURCE_NAME } from '@core/store/resourceNames';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LoadingScreen } from '@ui/components/LoadingScreen';
import { ClaimsEmptyPicture } from '@ui/pictures/ClaimsEmptyPicture';
import { Column } from '@ui/primitives/Box';

import { PharmacyHomeGate } from '../../../core/components/PharmacyHomeGate';
import {
  pharmacyResourcesErrorSelector,
  pharmacyResourcesLoadingSelector,
} from '../../../core/selectors/home';
import {
  clinicalReviewsErrorSelector,
  clinicalReviewsListSelector,
  clinicalReviewsLoadingSelector,
} from '../../../core/selectors/reviews';
import { getClinicalReviews } from '../../../core/slice';
import type { ClinicalReviewCase } from '../../../core/types/reviews';
import { useCanRequest } from '../../../core/useCanRequest';
import { PHARMACY_ROUTE_NAMES } from '../../../routes';
import { ClinicalReviewCard } from '../components/ClinicalReviewCard';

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
  // The claims tab can open this screen while the pharmacy home is loading, or after it has failed. An empty list then
  // doesn't mean that there are no reviews.
  const isEmpty = reviews.length === 0;
  const isHomeLoading = useAppSelector(pharmacyResourcesLoadingSelector);
  const hasHomeError = useAppSelector(pharmacyResourcesErrorSelector);
  const isLoading = useAppSelector(clinicalReviewsLoadingSelector) || (isEmpty && isHomeLoading);
  const hasError = useAppSelector(clinicalReviewsErrorSelector) || (isEmpty && hasHomeError);
  const canRequest = useCanRequest(RX_RESOURCE_NAME.MEDICATION_CABINET_PRIOR_AUTHORIZATION);
  const reload = canRequest ? () => void dispatch(getClinicalReviews()) : undefined;

  const retryIfFailed = useEffectEvent(() => {
    if (hasError && !isLoading) reload?.();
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
    return isEmpty ? <ClinicalReviewsEmpty /> : <ClinicalReviewsList clinicalReviews={reviews} />;
  };

  return (
    <BaseScreen screenTitle={t('screens.clinicalReviews.title')} onRefresh={reload}>
      <PharmacyHomeGate>{content()}</PharmacyHomeGate>
    </BaseScreen>
  );
}
