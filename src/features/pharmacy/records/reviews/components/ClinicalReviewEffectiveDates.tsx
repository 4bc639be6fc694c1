import { useTranslation } from 'react-i18next';

import { formattedDate } from '@core/utils/dates';
import { Paragraph } from '@ui/primitives/Paragraph';

import type { ReviewDetails } from '../types';

export function ClinicalReviewEffectiveDates({
  clinicalReviewDetail,
}: {
  clinicalReviewDetail: ReviewDetails;
}) {
  const { t } = useTranslation();
  const { effectuationFromDate: from, effectuationDate: until } = clinicalReviewDetail;
  return from && until ? (
    <Paragraph fontWeight="700">{`${formattedDate(from)} - ${formattedDate(until)}`}</Paragraph>
  ) : (
    <Paragraph>{t('screens.clinicalReviewDetails.noEffectuationDate')}</Paragraph>
  );
}
