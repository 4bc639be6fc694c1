import type { BadgeVariant } from '@ui/components/Badge';

import { CLINICAL_REVIEW_STATUS_CODE as STATUS } from '../../core/transforms/clinicalReviews';
import type { ClinicalReviewCase } from '../../core/types/reviews';

import type { DocumentDetails, RequestorInfo, ReviewDetails } from './types';

const badges = [
  { status: STATUS.NEW, label: 'submitted', variant: 'informational' },
  { status: STATUS.IN_REVIEW, label: 'inReview', variant: 'warning' },
  { status: STATUS.APPROVED, label: 'approved', variant: 'success' },
  { status: STATUS.CLOSED, label: 'closed', variant: 'neutral' },
  { status: STATUS.DENIED, label: 'denied', variant: 'danger' },
  { status: STATUS.EXPIRED, label: 'expired', variant: 'neutral-light' },
  { status: STATUS.EXPIRING, label: 'expiring', variant: 'warning-light' },
] as const;

const badgeOf = (statusCode?: string) => badges.find(({ status }) => status === statusCode);

/** The translation key under `components.badge`; it also selects the tracker's texts. */
export const clinicalReviewBadgeLabel = (statusCode?: string) => badgeOf(statusCode)?.label ?? 'fallback';

export const clinicalReviewBadgeVariant = (statusCode?: string): BadgeVariant =>
  badgeOf(statusCode)?.variant ?? 'neutral';

const fullName = ({ givenName, familyName }: { givenName?: string; familyName?: string } = {}) =>
  givenName && familyName ? `${givenName} ${familyName}` : '';

export function getRequestorFromReview(review?: ClinicalReviewCase): RequestorInfo | null {
  if (!review?.provider?.givenName) return null;
  const { cityName, stateProvinceCode, postalCode, phoneNumber = '' } = review.provider;
  const hasAddress = cityName && stateProvinceCode && postalCode;
  return {
    name: fullName(review.provider),
    address: hasAddress ? `${cityName}, ${stateProvinceCode} ${postalCode}` : '',
    phoneNumber,
  };
}

/** Null for a case without a status or a case number. */
export function mapClinicalReviewDetails(review?: ClinicalReviewCase): ReviewDetails | null {
  if (!review?.statusCode || !review.caseIdentifier) return null;
  const drug = review.drug?.[0];
  return {
    status: review.statusCode,
    drugName: drug?.drugName ?? '',
    effectuationFromDate: drug?.paEffectuationFromDate ?? '',
    effectuationDate: drug?.paEffectuationThruDate ?? '',
    memberName: fullName(review),
    providerName: fullName(review.provider),
    submittedDate: review.slaStartTimestamp ?? '',
    turnAroundDate: review.slaTurnAroundTime ?? '',
    caseOutcomeDate: review.caseOutcomeTimestamp ?? '',
    diagnosisDescription: review.diagnosis?.[0]?.description ?? '',
    caseIdentifier: review.caseIdentifier,
  };
}

const programValues =
  (field: 'programTypeCode' | 'caseOutcomeDescription') =>
  (review?: ClinicalReviewCase): string[] => [
    ...new Set(review?.drug?.[0]?.program?.flatMap((program) => program[field] || [])),
  ];

export const getUniqueProgramTypeCodes = programValues('programTypeCode');
export const getCaseOutcomeDescriptions = programValues('caseOutcomeDescription');

export function getClinicalReviewDocumentDetails(review?: ClinicalReviewCase): DocumentDetails | null {
  if (!review?.document) return null;
  const { id = '', type } = review.document.at(0) ?? {};
  return { id, name: type ? `${type}.pdf` : '' };
}
