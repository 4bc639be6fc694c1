import { useTranslation } from 'react-i18next';

import { formattedDate } from '@core/utils/dates';
import { Card } from '@ui/components/Card';
import { Paragraph } from '@ui/primitives/Paragraph';

import type { ClinicalReviewCase } from '../../../core/types/reviews';
import { DetailLine } from '../../components/DetailLine';
import { mapClinicalReviewDetails } from '../reviewDetails';

import { ReviewHeading } from './ReviewHeading';

interface ClinicalReviewCardProps {
  review: ClinicalReviewCase;
  onCardPress: (review: ClinicalReviewCase) => void;
}

export function ClinicalReviewCard({ review, onCardPress }: ClinicalReviewCardProps) {
  const { t } = useTranslation();
  const details = mapClinicalReviewDetails(review);
  if (!details) return null;
  return (
    <Card
      testID="clinical-review-card"
      containerStackProps={{ paddingVertical: 16 }}
      onPress={() => onCardPress(review)}
    >
      <ReviewHeading status={details.status}>
        <Paragraph fontWeight="700" flexShrink={1} minWidth={0}>
          {details.drugName || t('components.clinicalReviewCard.drugNameNotAvailable')}
        </Paragraph>
      </ReviewHeading>
      <DetailLine label={t('components.clinicalReviewCard.member')} value={details.memberName || ' '} />
      <DetailLine
        label={t('components.clinicalReviewCard.provider')}
        value={details.providerName || t('components.clinicalReviewCard.notAvailable')}
      />
      <DetailLine
        label={t('components.clinicalReviewCard.submittedOn')}
        value={formattedDate(details.submittedDate)}
      />
    </Card>
  );
}
