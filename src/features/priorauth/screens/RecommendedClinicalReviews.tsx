import { useCallback } from 'react';

import type { ScreenProps } from '@core/navigation/routes';
import { CLAIMS_ROUTE_NAMES } from '@features/claims/routes';

import { RecordListScreen } from '../components/RecordListScreen';
import type { DetailsParams } from '../routes';

export function RecommendedClinicalReviews({ navigation }: ScreenProps<'RecommendedClinicalReviews'>) {
  const openReview = useCallback(
    ({ detailsUrl }: DetailsParams) =>
      navigation.navigate(CLAIMS_ROUTE_NAMES.RECOMMENDED_CLINICAL_REVIEW_DETAILS, { detailsUrl }),
    [navigation],
  );
  return <RecordListScreen recordType="RECOMMENDED_CLINICAL_REVIEWS" onOpen={openReview} />;
}
