import { numberOf } from '@core/api/normalize';
import { useAppSelector } from '@core/store/hooks';
import { formattedDate } from '@core/utils/dates';

import { clinicalReviewsListSelector } from '../core/selectors/reviews';
import { findClinicalReview, getClinicalReviewEffectuationDate } from '../core/transforms/medications';
import type { MemberId } from '../core/types/common';

/** The member's clinical review of a prescription's drug, and the formatted last day of its approval. */
export function useClinicalReviewOf(prescription?: { mid?: MemberId; nationalDrugCode?: string } | null) {
  const lookup = [
    numberOf(prescription?.mid),
    prescription?.nationalDrugCode,
    useAppSelector(clinicalReviewsListSelector),
  ] as const;
  return {
    clinicalReview: findClinicalReview(...lookup),
    effectuationDate: formattedDate(getClinicalReviewEffectuationDate(...lookup)),
  };
}
