import { RX_RESOURCE_NAME } from '../../src/core/store/resourceNames.ts';
import { mockHomeResponseLinkCollection } from '../../src/resources/samples/session/member.ts';

/** What every current plan links. */
export const basicFeatures: readonly string[] = [
  'id-card',
  'id-card-images',
  'id-card-info',
  'claims',
  'coverage',
  'contacts',
  'uib-receiveMessage',
  'uib-createMessage',
  'uib-update',
  'live-chat',
  'preferences',
  'change-password',
  'personal-contact-info-update',
  'resend-email',
  'self-service-token',
];

const sampleFeatures = Object.keys(mockHomeResponseLinkCollection).filter((name) => name !== 'self');

/** What a medical plan links, without pharmacy benefits. */
export const medicalFeatures = [
  ...new Set([...sampleFeatures, ...basicFeatures, 'payments', 'fennory-policy-sso']),
];

export const without = (features: readonly string[], ...names: string[]) =>
  features.filter((name) => !names.includes(name));

/** With pharmacy benefits there is no separate benefit manager to refer to. */
export const medicalAndPharmacyFeatures = [
  ...without(medicalFeatures, 'pharmacyBenefitManagerURL'),
  'find-care-rx',
];

/** Without what comes from an employer. */
export const individualFeatures = without(
  medicalFeatures,
  'AccountCustomURL',
  'employee-assistance-program',
  'spending-accounts',
);

/** Linked by the medications in the cabinet, and not by the pharmacy home. */
export const medicationFeatures = [RX_RESOURCE_NAME.REMINDERS, RX_RESOURCE_NAME.MEDICATION_CABINET_BASE_SSO];

export const pharmacyFeatures = without(Object.values(RX_RESOURCE_NAME), ...medicationFeatures);
