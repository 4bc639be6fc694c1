import { sampleFamily } from '../src/resources/samples/family.ts';

const day = 86_400_000;

const isoDate = (time: number) => new Date(time).toISOString().slice(0, 10);

const pick = <Item>(items: readonly Item[], index: number) => items[index % items.length];

const patients = [sampleFamily.subscriber, sampleFamily.spouse, sampleFamily.dependant];
const statuses = ['Approved', 'Pending', 'Denied', 'Partially Approved', 'Approved', 'Pended'];
const doctors = ['DR. IMANI BROOKS', 'DR. TOMAS LINDQVIST', 'DR. MEI TANAKA', 'HARBOR STREET IMAGING CENTER'];
const procedures = [
  ['97110', 'Therapeutic exercises'],
  ['70551', 'Magnetic resonance imaging of the brain'],
  ['E0601', 'Continuous airway pressure device'],
];

const providerIn = (providerTypeCode: string, fullName: string, authorizationId: string) => ({
  fullName,
  nationalProviderId: '1093800000',
  providerTypeCode,
  authorizationId,
  addresses: [],
  firstName: '',
  lastName: '',
  otherFullName: null,
  phoneNumber: null,
  providerId: '',
  providerSpecialtyCode: null,
});

/** One list item. Every third is a referral, every fifth a recommended clinical review. */
const authorization = (index: number, now: number, linkTo: (id: string) => string) => {
  const isReferral = index % 3 === 2;
  const isReview = !isReferral && index % 5 === 4;
  const authorizationId = `E${119_215_553 + index * 1_001}`;
  const { firstName, lastName, dateOfBirth } = pick(patients, index);
  const begin = now - (index * 23 - 10) * day;
  const [serviceBegin, serviceEnd] = [isoDate(begin), isoDate(begin + 45 * day)];
  const roles = isReferral ? ['REFERRING', 'REFERRED'] : ['REFERRING', 'ATTENDING'];
  return {
    authorizationId,
    authorizationNumber: authorizationId,
    authorizationType: isReferral ? 'REFERRAL' : 'PREAUTHORIZATION',
    authorizationRequestStatusCode: isReview ? 'RR' : '',
    overallAuthorizationStatusCode: pick(statuses, index),
    overallApprovedActionCode: '1',
    overallApprovedReasonCode: '00',
    mid: null,
    subscriberId: '000842200113',
    patient: {
      firstName,
      lastName,
      middleInitial: 'L',
      birthDate: dateOfBirth,
      patientFullName: '',
      relationshipTypeCode: '',
      relationshipTypeDescription: '',
      mid: '',
    },
    predeterminationIndicator: false,
    providers: roles.map((role, position) =>
      providerIn(role, pick(doctors, index + position), authorizationId),
    ),
    serviceActualBeginDate: serviceBegin,
    serviceActualEndDate: serviceEnd,
    serviceActualRehabNumber: 1,
    serviceRequestedBeginDate: serviceBegin,
    serviceRequestedEndDate: serviceEnd,
    _links: { preAuthReferralDetails: { href: linkTo(authorizationId) } },
  };
};

export type Authorization = ReturnType<typeof authorization>;

export const makeAuthorizations = (count: number, now: number, linkTo: (id: string) => string) =>
  Array.from({ length: count }, (_, index) => authorization(index, now, linkTo));

/** The detail response adds the status of each requested service. */
export const authorizationDetail = ({ _links, ...record }: Authorization) => ({
  ...record,
  openDate: record.serviceRequestedBeginDate,
  lastChangedTimestamp: record.serviceRequestedBeginDate,
  treatmentSettingCode: 'OUTPATIENT',
  treatmentUrgencyCode: 'ELECTIVE',
  statuses: procedures.map(([procedureCode, procedureCodeDescription], index) => ({
    statusCode: index === 0 ? record.overallAuthorizationStatusCode.toUpperCase() : 'APPROVED',
    actionCode: 'A',
    reasonCode: null,
    requestedBeginDate: record.serviceRequestedBeginDate,
    requestedEndDate: index === 2 ? null : record.serviceRequestedEndDate,
    requestedRehabilitationUnits: index === 2 ? 999_999 : 12,
    procedureCode,
    procedureCodeDescription,
    sequenceNumber: String(index + 1),
  })),
  _links: { self: _links.preAuthReferralDetails },
});
