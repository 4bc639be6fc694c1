import { sortObjectArrayByKey } from '@core/utils/lists';

import {
  MEDICINE_CABINET_REFILL_STATUSES,
  medicineCabinetRefillStatusTags,
  type RefillStatusTag,
} from '../constants';
import type { CabinetMedication, PastPharmacyClaim, RxHistoryResponse } from '../types/cabinet';
import type { ClinicalReviewCase } from '../types/reviews';

const { OVERDUE_REFILL, READY_FOR_REFILL } = MEDICINE_CABINET_REFILL_STATUSES;

export const equalsIgnoringCase = (a: string, b = ''): boolean => a.toUpperCase() === b.toUpperCase();

export const getRefillStatusTag = (rxStatus?: string): RefillStatusTag | undefined =>
  medicineCabinetRefillStatusTags.find(({ label }) => equalsIgnoringCase(label, rxStatus));

/** True if a refill is due, or if at least one refill has been used. */
export const hasNextRefill = ({
  authorizedRefillCount,
  refillsRemaining,
  rxStatus,
}: Pick<CabinetMedication, 'authorizedRefillCount' | 'refillsRemaining' | 'rxStatus'>): boolean =>
  [READY_FOR_REFILL, OVERDUE_REFILL].some((status) => equalsIgnoringCase(status, rxStatus)) ||
  Number(authorizedRefillCount) - Number(refillsRemaining) >= 0.5;

type ReviewLookup = [mid: number | undefined, ndc: string | undefined, cases: readonly ClinicalReviewCase[]];

const reviewedDrug = (review: ClinicalReviewCase | undefined, ndc?: string) =>
  review?.drug?.find(({ nationalDrugCode }) => nationalDrugCode === ndc);

export const findClinicalReview = (...[mid, ndc, cases]: ReviewLookup): ClinicalReviewCase | undefined =>
  mid && ndc ? cases.find((review) => Number(review.mid) === mid && reviewedDrug(review, ndc)) : undefined;

export const getClinicalReviewStatus = (...lookup: ReviewLookup): string | null =>
  findClinicalReview(...lookup)?.statusCode ?? null;

/** The last day of the approval. */
export const getClinicalReviewEffectuationDate = (...[mid, ndc, cases]: ReviewLookup): string | null =>
  reviewedDrug(findClinicalReview(mid, ndc, cases), ndc)?.paEffectuationThruDate ?? null;

export const getPastClaims = (history?: RxHistoryResponse | null): PastPharmacyClaim[] =>
  history?.memberPrescriptions.flatMap(({ prescriptionInformation }) => prescriptionInformation) ?? [];

/** Rows without the key go last: a comparator that treats them as equal to everything would scramble the others. */
export const sortMissingLast = <Row extends object>(
  rows: readonly Row[],
  key: keyof Row,
  order?: 'asc',
): Row[] => [
  ...sortObjectArrayByKey(
    rows.filter((row) => row[key]),
    key,
    order,
  ),
  ...rows.filter((row) => !row[key]),
];

/** Rows without the date come first, by their fallback date. Both groups are latest first. */
export function sortNextFillDate<Row extends object>(
  rows: readonly Row[],
  key: keyof Row,
  fallbackKey: keyof Row,
): Row[] {
  const latestFirst = (field: keyof Row) => (a: Row, b: Row) =>
    (Date.parse(String(b[field])) || 0) - (Date.parse(String(a[field])) || 0);
  return [
    ...rows.filter((row) => !row[key]).sort(latestFirst(fallbackKey)),
    ...rows.filter((row) => row[key]).sort(latestFirst(key)),
  ];
}

export const sortRxByFilledDate = <Claim extends { filledOn?: string }>(
  claims: readonly Claim[] = [],
): Claim[] => sortMissingLast(claims, 'filledOn');
