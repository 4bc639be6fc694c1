import { isRecord, recordsOf, withTexts } from '@core/api/normalize';

import type { Claim, ClaimDetailRecord, ClaimsResponse } from './types';

const sharedTexts = ['claimStatusDescription', 'insuranceClaimCategory', 'billingBeginDate'] as const;

const providerOf = ({ billingProvider }: Pick<Claim, 'billingProvider'>) =>
  isRecord(billingProvider) ? withTexts(billingProvider, 'name') : undefined;

const claimOf = (claim: Claim): Claim => ({
  ...withTexts(
    claim,
    ...sharedTexts,
    'claimId',
    'patientFirstName',
    'patientMiddleInitial',
    'patientLastName',
    'patientBirthDate',
  ),
  billingProvider: providerOf(claim),
});

export const normalizeClaims = ({ claims }: ClaimsResponse): ClaimsResponse => ({
  claims: recordsOf(claims).map(claimOf),
});

const linesOf = <Line extends object>(group: { serviceLines?: Line[] } | undefined, text: keyof Line) =>
  group && { serviceLines: recordsOf(group.serviceLines).map((line) => withTexts(line, text)) };

export const normalizeClaimDetail = (detail: ClaimDetailRecord): ClaimDetailRecord => ({
  ...withTexts(detail, ...sharedTexts, 'documentControlNumber', 'csPhone'),
  billingProvider: providerOf(detail),
  patient: isRecord(detail.patient) ? withTexts(detail.patient, 'firstName', 'lastName') : undefined,
  medical: linesOf(detail.medical, 'serviceDescription'),
  dental: linesOf(detail.dental, 'serviceDescription'),
  // Null means that the drugs are withheld, so it stays.
  pharmacy: detail.pharmacy && linesOf(detail.pharmacy, 'drugName'),
});
