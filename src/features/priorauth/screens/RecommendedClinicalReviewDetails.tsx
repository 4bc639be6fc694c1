import type { ScreenProps } from '@core/navigation/routes';

import { RecordDetailScreen } from '../components/RecordDetailScreen';

export const RecommendedClinicalReviewDetails = ({
  route,
}: ScreenProps<'RecommendedClinicalReviewDetails'>) => (
  <RecordDetailScreen recordType="RECOMMENDED_CLINICAL_REVIEWS" detailsUrl={route.params.detailsUrl} />
);
