import { dateOf, endDateOf, isRecord, numberOf, recordsOf, textOf, withTexts } from '@core/api/normalize';

import type { PriorAuthReferral, PriorAuthReferralDetail, PriorAuthReferralsResponse } from './types';

const sharedFields = (record: PriorAuthReferral | PriorAuthReferralDetail) => ({
  authorizationId: textOf(record.authorizationId),
  authorizationType: textOf(record.authorizationType),
  overallAuthorizationStatusCode: textOf(record.overallAuthorizationStatusCode),
  patient: isRecord(record.patient)
    ? withTexts(record.patient, 'firstName', 'middleInitial', 'lastName', 'birthDate')
    : undefined,
  providers: recordsOf(record.providers).map((provider) => ({
    providerTypeCode: textOf(provider.providerTypeCode),
    fullName: textOf(provider.fullName),
    nationalProviderId: textOf(provider.nationalProviderId),
  })),
});

export const normalizePriorAuthReferrals = ({ preAuthReferrals }: PriorAuthReferralsResponse) => ({
  preAuthReferrals: recordsOf(preAuthReferrals).map((record): PriorAuthReferral => ({
    ...sharedFields(record),
    authorizationRequestStatusCode: textOf(record.authorizationRequestStatusCode),
    serviceRequestedBeginDate: dateOf(record.serviceRequestedBeginDate),
    serviceRequestedEndDate: endDateOf(record.serviceRequestedEndDate),
    serviceActualBeginDate: dateOf(record.serviceActualBeginDate),
    _links: { preAuthReferralDetails: { href: textOf(record._links?.preAuthReferralDetails?.href) } },
  })),
});

export const normalizePriorAuthReferralDetail = (
  detail: PriorAuthReferralDetail,
): PriorAuthReferralDetail => ({
  ...sharedFields(detail),
  subscriberId: textOf(detail.subscriberId),
  treatmentSettingCode: textOf(detail.treatmentSettingCode),
  statuses: recordsOf(detail.statuses).map((status) => ({
    ...withTexts(
      status,
      'statusCode',
      'statusReason',
      'procedureCode',
      'procedureCodeDescription',
      'requestedBeginDate',
    ),
    requestedEndDate: endDateOf(status.requestedEndDate),
    requestedRehabilitationUnits: numberOf(status.requestedRehabilitationUnits),
  })),
});
