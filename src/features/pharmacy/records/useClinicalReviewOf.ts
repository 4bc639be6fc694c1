import { useAppSelector } from '@core/store/hooks';
import { formattedDate } from '@core/utils/dates';

import { clinicalReviewsListSelector } from '../core/selectors/reviews';
import { findClinicalReview, getClinicalReviewEffectuationDate } from '../core/transforms/medications';
import type { MedicationDetailsResponse } from '../core/types/cabinet';

/** The member's clinical review of a prescription's drug, and the formatted last day of its approval. */
export function useClinicalReviewOf(details?: MedicationDetailsResponse | null) {
  const lookup = [
    details?.mid,
    details?.nationalDrugCode,
    useAppSelector(clinicalReviewsListSelector),
  ] as const;
  return {
    clinicalReview: findClinicalReview(...lookup),
    effectuationDate: formattedDate(getClinicalReviewEffectuationDate(...lookup)),
  };
}
