import type { PriorAuthReferral, PriorAuthReferralDetail } from '../../src/features/priorauth/types';
import {
  samplePatient,
  sampleProvider,
  servicePeriod,
} from '../../src/resources/samples/priorAuth/records.ts';
import type { Language } from '../language.ts';

import type { AuthorizationRequest } from './requests.ts';

export interface NumberedRequest extends AuthorizationRequest {
  id: string;
}

const day = 86_400_000;
const validDays = 60;

const midnight = (time: number) => `${new Date(time).toISOString().slice(0, 10)}T00:00:00`;

const denialReason = {
  en: 'The records we received do not show that this service is medically necessary.',
  es: 'Los documentos que recibimos no demuestran que este servicio sea médicamente necesario.',
};

const spanishSettings = { INPATIENT: 'HOSPITALIZACIÓN', OUTPATIENT: 'AMBULATORIO' };

function sharedFields(request: NumberedRequest, now: number) {
  const { id, type, status, patient, provider, daysAgo, services } = request;
  const isReferral = type === 'REFERRAL';
  const begin = now - daysAgo * day;
  const isUnlimited = services.some(([, , units]) => units === 999_999);
  return {
    ...servicePeriod(
      midnight(begin),
      isUnlimited ? '9999-12-31T00:00:00' : midnight(begin + validDays * day),
    ),
    authorizationId: id,
    authorizationType: isReferral ? 'REFERRAL' : 'PREAUTHORIZATION',
    authorizationRequestStatusCode: type === 'RECOMMENDED_CLINICAL_REVIEWS' ? 'RR' : '',
    overallAuthorizationStatusCode: status,
    patient: samplePatient(
      patient ?? { firstName: '', lastName: '', dateOfBirth: '' },
      patient?.middleInitial,
    ),
    providers: [
      sampleProvider('REFERRING', 'DR. IMANI BROOKS', '1093800011'),
      ...(provider
        ? [sampleProvider(isReferral ? 'REFERRED' : 'ATTENDING', provider, `10938001${provider.length}`)]
        : []),
    ],
  };
}

export const listItem = (request: NumberedRequest, now: number, href: string): PriorAuthReferral => ({
  ...sharedFields(request, now),
  _links: { preAuthReferralDetails: { href } },
});

function serviceStatus({ status, services }: NumberedRequest, index: number) {
  if (!status.startsWith('Partially')) return status.toUpperCase();
  if (services.length === 1) return 'PARTIALLY APPROVED';
  return index === services.length - 1 ? 'DENIED' : 'APPROVED';
}

export function detail(
  request: NumberedRequest,
  now: number,
  subscriberId: string,
  language: Language,
): PriorAuthReferralDetail {
  const fields = sharedFields(request, now);
  return {
    ...fields,
    subscriberId,
    treatmentSettingCode: language === 'es' ? spanishSettings[request.setting] : request.setting,
    statuses: request.services.map(([procedureCode, description, units], index) => {
      const statusCode = serviceStatus(request, index);
      const hasDates = statusCode !== 'VOIDED';
      return {
        statusCode,
        statusReason: statusCode === 'DENIED' ? denialReason[language] : undefined,
        procedureCode,
        procedureCodeDescription: description?.[language],
        requestedRehabilitationUnits: units,
        requestedBeginDate: hasDates ? fields.serviceRequestedBeginDate : null,
        requestedEndDate: hasDates ? fields.serviceRequestedEndDate : null,
      };
    }),
  };
}
