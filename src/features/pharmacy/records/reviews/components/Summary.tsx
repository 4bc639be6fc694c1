import { useTranslation } from 'react-i18next';

import { formattedDate } from '@core/utils/dates';
import { Heading } from '@ui/primitives/Paragraph';

import { DetailLine } from '../../components/DetailLine';
import { HeaderBlock } from '../../components/HeaderBlock';
import type { ReviewDetails } from '../types';

import { ReviewHeading } from './ReviewHeading';

export function Summary({ reviewDetails: details }: { reviewDetails: ReviewDetails | null }) {
  const { t } = useTranslation();
  return (
    <HeaderBlock>
      <ReviewHeading status={details?.status}>
        <Heading fontSize={18} lineHeight={24} flexShrink={1} minWidth={0}>
          {details?.drugName || t('screens.clinicalReviewDetails.drugNameNotAvailable')}
        </Heading>
      </ReviewHeading>
      <DetailLine label={t('screens.clinicalReviewDetails.member')} value={details?.memberName} />
      <DetailLine
        label={t('screens.clinicalReviewDetails.provider')}
        value={details?.providerName || t('screens.clinicalReviewDetails.notAvailable')}
      />
      <DetailLine
        label={t('screens.clinicalReviewDetails.submittedOn')}
        value={formattedDate(details?.submittedDate)}
      />
      <DetailLine label={t('screens.clinicalReviewDetails.caseID')} value={details?.caseIdentifier} />
    </HeaderBlock>
  );
}
