/*
 * Provides the authorization and referral records as they appear in a list, along with the helpers
 * that build them. `mockPriorAuthOne` is the base: the other records spread it and then override
 * their identity and whatever else differs. Editing the base therefore reaches each field that a
 * later record doesn't set itself. The provider, patient and period helpers are also used by the
 * details samples.
 */
import { sampleFamily } from '../family.ts';
import { sandboxUrl } from '../session/urls.ts';

/**
 * Without a third argument the national ID is an empty string, not null. Each call creates its own
 * `addresses` array, so callers can replace or extend it independently.
 */
export const sampleProvider = (providerTypeCode: string, fullName: string, nationalProviderId = '') => ({
  fullName,
  nationalProviderId,
  providerTypeCode,
  authorizationId: '',
  addresses: [],
  firstName: '',
  lastName: '',
  otherFullName: null,
  phoneNumber: null,
  providerId: '',
  providerSpecialtyCode: null,
});

/**
 * Accepts a `sampleFamily` entry as it is; the extra `memberId` is allowed by the type but not
 * copied. The relationship, full name and `mid` stay empty strings unless the caller overrides
 * them after spreading the result.
 */
export const samplePatient = (
  person: { firstName: string; lastName: string; dateOfBirth: string },
  middleInitial = '',
) => ({
  birthDate: person.dateOfBirth,
  firstName: person.firstName,
  lastName: person.lastName,
  middleInitial,
  patientFullName: '',
  relationshipTypeCode: '',
  relationshipTypeDescription: '',
  mid: '',
});

/**
 * The requested dates mirror the actual ones, so two arguments fill four fields.
 */
export const servicePeriod = (begin: string, end: string) => ({
  serviceActualBeginDate: begin,
  serviceActualEndDate: end,
  serviceRequestedBeginDate: begin,
  serviceRequestedEndDate: end,
});

/**
 * The address is passed in complete because it isn't always a sandbox link: the recommended
 * clinical review uses a path without a base URL.
 */
const identity = (authorizationId: string, href: string) => ({
  authorizationId,
  authorizationNumber: authorizationId,
  _links: { preAuthReferralDetails: { href } },
});

/**
 * Order matters here. `mockPriorAuthOne` takes the first two entries by position, currently the
 * referring and the attending provider, so inserting one at the front would change that record.
 */
export const mockProviders = [
  sampleProvider('REFERRING', 'DR. IMANI BROOKS', '1093800011'),
  sampleProvider('ATTENDING', 'DR. MEI TANAKA', '1093800029'),
  sampleProvider('SERVICING', 'HARBOR STREET IMAGING', '1093800037'),
];

export const mockPriorAuthOne = {
  ...identity('E119215553', sandboxUrl('/api/preAuthorizationDetails/E119215555')),
  ...servicePeriod('2019-04-01', '2019-05-16'),
  authorizationType: 'PREAUTHORIZATION',
  authorizationRequestStatusCode: '',
  mid: null,
  overallApprovedActionCode: '1',
  overallApprovedReasonCode: '00',
  overallAuthorizationStatusCode: 'Approved',
  patient: samplePatient(sampleFamily.spouse, 'L'),
  predeterminationIndicator: false,
  providers: mockProviders.slice(0, 2),
  serviceActualRehabNumber: 1,
  subscriberId: '000842200113',
};

/**
 * The new identity must come after the base spread to replace its ID, number and link. The
 * provider list is a new array, but its entries are the same objects that `mockProviders` holds.
 * The dependant has no middle initial, so the default empty string applies.
 */
export const mockPriorAuthTwo = {
  ...mockPriorAuthOne,
  ...identity('E229215554', sandboxUrl('/api/preAuthorizationDetails/E229215554')),
  overallAuthorizationStatusCode: 'Denied',
  patient: samplePatient(sampleFamily.dependant),
  providers: [...mockProviders],
};

/**
 * Replaces the base's patient with the subscriber and fills in the fields that `samplePatient`
 * leaves empty. The `mid` appears both on the record and on the patient, so change the two
 * together. The three providers are one person under three roles, which means a name alone doesn't
 * identify an entry.
 */
export const mockRecommendedClinicalReview = {
  ...mockPriorAuthOne,
  ...identity('-3394911', '/benefitsexperience/redirect/v1/preauth-referrals/-3394911'),
  ...servicePeriod('2024-04-26', '2024-04-28'),
  authorizationRequestStatusCode: 'RR',
  overallApprovedReasonCode: '22',
  mid: '400218637',
  patient: {
    ...samplePatient(sampleFamily.subscriber),
    patientFullName: 'ELENA WHITAKER',
    relationshipTypeCode: 'SUB',
    relationshipTypeDescription: 'Subscriber',
    mid: '400218637',
  },
  providers: ['FACILITY', 'SERVICING', 'ATTENDING'].map((role) =>
    sampleProvider(role, 'Dr. Tomas Lindqvist', '1093800045'),
  ),
  serviceActualRehabNumber: 2,
};

/**
 * Both referrals inherit the spouse as patient. The first also keeps the base's service dates,
 * 2019-04-01 to 2019-05-16, while the second sets its own. The first one's referring provider is
 * given no national ID and so carries an empty string.
 */
export const mockReferrals = [
  {
    ...mockPriorAuthOne,
    ...identity('E119215555', sandboxUrl('/api/referralDetails/E119215555')),
    authorizationType: 'REFERRAL',
    overallAuthorizationStatusCode: 'Partially',
    providers: [
      sampleProvider('REFERRING', 'VOIDED'),
      sampleProvider('REFERRED', 'NORTH SHORE ORTHOPEDIC ASSOC', '1093800052'),
    ],
  },
  {
    ...mockPriorAuthOne,
    ...identity('H991111', sandboxUrl('/api/referralDetails/H991111')),
    ...servicePeriod('2018-12-04', '2019-02-02'),
    authorizationType: 'REFERRAL',
    overallApprovedActionCode: 'A',
    overallApprovedReasonCode: '',
    mid: '40021864',
    providers: [
      sampleProvider('REFERRING', 'DR. IMANI BROOKS', '0000380011'),
      sampleProvider('REFERRED', 'DR. OMAR HADDAD', '1093800060'),
    ],
  },
];

/**
 * `mockPriorAuthOne` leads this list and therefore the combined one below, which appends the two
 * referrals to make five records.
 */
export const mockPriorAuths = [mockPriorAuthOne, mockPriorAuthTwo, mockRecommendedClinicalReview];

/** The dashboard shows the first one as a skeleton while the list loads. */
export const mockPriorAuthReferral = [...mockPriorAuths, ...mockReferrals];
