import { parseISO } from 'date-fns/parseISO';

import { endDateOf, isRecord, phoneOf, recordsOf, withTexts } from '@core/api/normalize';
import { dateHasPassed } from '@core/utils/dates';

import type { ClinicalReviewCase, ClinicalReviewDrug, ClinicalReviewMemberReply } from '../types/reviews';

/** The values of a clinical review's `statusCode`, compared exactly. */
export const CLINICAL_REVIEW_STATUS_CODE = {
  IN_REVIEW: 'In Review',
  APPROVED: 'Approved',
  NEW: 'New',
  DENIED: 'Denied',
  CLOSED: 'Closed',
  EXPIRED: 'Expired',
  EXPIRING: 'Expiring',
} as const;

const normalizeDrug = (drug: ClinicalReviewDrug): ClinicalReviewDrug => ({
  ...withTexts(drug, 'drugName', 'nationalDrugCode', 'paEffectuationFromDate'),
  paEffectuationThruDate: endDateOf(drug.paEffectuationThruDate),
  program: recordsOf(drug.program).map((program) =>
    withTexts(program, 'programTypeCode', 'caseOutcomeDescription'),
  ),
});

const normalizeCase = ({ drug, diagnosis, provider, document, ...review }: ClinicalReviewCase) => ({
  ...withTexts(
    review,
    'mid',
    'caseIdentifier',
    'statusCode',
    'slaStartTimestamp',
    'slaTurnAroundTime',
    'caseOutcomeTimestamp',
    'givenName',
    'familyName',
    'dateOfBirth',
  ),
  drug: recordsOf(drug).map(normalizeDrug),
  diagnosis: recordsOf(diagnosis).map((entry) => withTexts(entry, 'description')),
  provider: isRecord(provider)
    ? {
        ...withTexts(provider, 'givenName', 'familyName', 'cityName', 'stateProvinceCode', 'postalCode'),
        phoneNumber: phoneOf(provider.phoneNumber),
      }
    : undefined,
  document: document ? recordsOf(document).map((entry) => withTexts(entry, 'id', 'type')) : undefined,
});

function casesOf({ mid, response }: ClinicalReviewMemberReply): ClinicalReviewCase[] {
  if (!response || Object.keys(response).length === 0) return [];
  if (!Array.isArray(response.member?.case)) throw new Error('A clinical review entry has no case list.');
  const { genderCode, clientCode, familyName, givenName, middleName, dateOfBirth } = response.member;
  const member = { mid, genderCode, clientCode, familyName, givenName, middleName, dateOfBirth };
  return recordsOf(response.member.case).map((record) => normalizeCase({ ...member, ...record }));
}

/** A case without a valid start time sorts last. */
const startOf = ({ slaStartTimestamp = '' }: ClinicalReviewCase) =>
  parseISO(slaStartTimestamp).getTime() || 0;

/** All members' cases, newest first. Throws on a malformed response, so that it isn't shown as "no reviews". */
export function processClinicalReviews(reply: readonly ClinicalReviewMemberReply[]): ClinicalReviewCase[] {
  if (!Array.isArray(reply)) throw new Error('The clinical review response is not a list.');
  return recordsOf<ClinicalReviewMemberReply>(reply)
    .flatMap(casesOf)
    .sort((a, b) => startOf(b) - startOf(a));
}

/** Whether an approval with this end date has run out. */
export const approvedClinicalReviewIsClosed = (date: string | null | undefined): boolean =>
  dateHasPassed(date);
