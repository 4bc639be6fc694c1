/*
 * Builds two detailed authorization responses, a preauthorization and a referral. Small helpers
 * fill in the repetitive parts, and the shared helpers from the records file supply the patient,
 * provider and service dates. The referral starts as a spread of the preauthorization, so a field
 * changed there also changes here unless the referral overrides it.
 */
import { sampleFamily } from '../family.ts';
import { sandboxUrl } from '../session/urls.ts';

import { samplePatient, sampleProvider, servicePeriod } from './records.ts';

/**
 * The address list must follow the spread, because it replaces the empty list from
 * `sampleProvider` with one entry whose fields are all null. Code reading these details therefore
 * meets an address that exists but has nothing to show.
 */
const provider = (role: string, fullName: string) => ({
  ...sampleProvider(role, fullName, '10938XXXXX'),
  addresses: [{ line1: null, line2: null, cityName: null, postalCode: null, stateCode: null }],
});

/**
 * The arguments are positional and all strings or null, so swapped dates or codes would still
 * compile. Action code, units and sequence number are the same for each line, whatever its status.
 */
const line = (
  statusCode: string,
  requestedBeginDate: string | null,
  requestedEndDate: string | null,
  procedureCode: string,
  procedureCodeDescription: string,
) => ({
  statusCode,
  actionCode: 'A',
  reasonCode: null,
  requestedBeginDate,
  requestedEndDate,
  requestedRehabilitationUnits: 1,
  procedureCode,
  procedureCodeDescription,
  sequenceNumber: '1',
});

/**
 * Uses one ID for the record, its number and its `self` link, so the three can't drift apart. The
 * list records use a differently named link and pass its address in separately.
 */
const identity = (authorizationId: string) => ({
  authorizationId,
  authorizationNumber: authorizationId,
  _links: { self: { href: sandboxUrl(`/api/preauth-referrals/${authorizationId}`) } },
});

/**
 * Inside `patient`, the relationship code comes after the `samplePatient` spread, which would
 * otherwise leave it empty. `servicePeriod` sets the actual and the requested dates to the same
 * two days.
 */
export const mockPriorAuthReferralDetailsPriorAuth = {
  ...identity('E119215555'),
  ...servicePeriod('2018-12-04', '2019-02-02'),
  mid: '40021864',
  subscriberId: 'XXX842200113',
  authorizationType: 'PREAUTHORIZATION',
  openDate: '2018-12-04',
  lastChangedTimestamp: '2018-12-05',
  overallAuthorizationStatusCode: 'Approved',
  overallApprovedActionCode: 'A',
  overallApprovedReasonCode: '',
  serviceActualRehabNumber: 1,
  subscriberFirstName: sampleFamily.subscriber.firstName,
  subscriberMiddleInitial: 'M',
  subscriberLastName: sampleFamily.subscriber.lastName,
  corpEntityCode: 'QV1',
  accountNumber: null,
  groupNumber: 'XXX842',
  sectionNumber: '0100',
  productCode: 'P',
  treatmentSettingCode: 'INPATIENT',
  treatmentUrgencyCode: 'ELECTIVE',
  predeterminationIndicator: false,
  statuses: [line('VOIDED', '2018-12-04', '2019-02-02', 'VOID', 'Voided Code Description')],
  patient: {
    ...samplePatient(sampleFamily.spouse, 'L'),
    number: 'XXX200102',
    gender: 'M',
    age: 42,
    relationshipTypeCode: '1',
  },
  providers: [provider('ATTENDING', 'DR. MEI TANAKA')],
  serviceTypeCode: 'MEDICAL',
  originalSourceSystem: 'VITALS',
  notificationCode: 'TIMELY',
  coordinatedHomeCareEvents: [],
  diagnosisCodes: [],
  procedureCodes: [{ type: null, value: '', description: null }],
};

/**
 * `identity` has to follow the first spread, or the preauthorization's ID and link would remain.
 * The patient, subscriber and service dates are inherited. The status lines cover both dates
 * present, both null, only an end and only a beginning, so a reader of this data can't rely on
 * either date being there.
 */
export const mockPriorAuthReferralDetailsReferral = {
  ...mockPriorAuthReferralDetailsPriorAuth,
  ...identity('H991111'),
  authorizationType: 'REFERRAL',
  treatmentSettingCode: 'OUTPATIENT',
  providers: [provider('REFERRED', 'DR. OMAR HADDAD'), provider('REFERRING', 'DR. IMANI BROOKS')],
  statuses: [
    line('APPROVED', '2018-12-04', '2019-02-02', 'P218', 'Voided Code Description'),
    line('PARTIALLY APPROVED', null, null, 'Partial', 'Partial Code Description'),
    line('PARTIALLY APPROVED', null, '2020-02-02', 'Partial', 'Partial Code Description'),
    line('DENIED', '2018-12-04', '2015-02-02', 'P123', 'Denied Code Description'),
    line('APPROVED', '2018-12-04', '2017-02-01', 'P123', 'Approved Code Description'),
    line('DENIED', '2018-12-04', null, 'P123', 'Denied Code Description'),
    line('GARBAGE', '2018-11-04', null, 'P123', 'Approved Code Description'),
  ],
};
