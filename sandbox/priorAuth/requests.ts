import { PRIOR_AUTH_STATUSES, type RecordType } from '../../src/features/priorauth/constants.ts';
import type { Person, SandboxMember } from '../members/types.ts';

export interface Treatment {
  provider?: string;
  setting: 'INPATIENT' | 'OUTPATIENT';
  /** With a partial approval, the last one is denied. */
  services: [code: string, description: string | undefined, units: number][];
}

export interface AuthorizationRequest extends Treatment {
  type: RecordType;
  status: string;
  patient?: Person;
  /** The start of the service period. */
  daysAgo: number;
}

const outpatient = (provider: string, ...services: Treatment['services']): Treatment => ({
  provider,
  setting: 'OUTPATIENT',
  services,
});

const treatments = {
  therapy: outpatient(
    'DR. MEI TANAKA',
    ['97161', 'Physical therapy evaluation', 1],
    ['97110', 'Therapeutic exercises', 12],
  ),
  scan: outpatient('DR. OMAR HADDAD', ['73721', 'MRI of the knee', 1]),
  sleep: outpatient('DR. ANNA KOWAL', ['95810', 'Sleep study', 1], ['E0601', 'CPAP device', 1]),
  speech: outpatient('DR. LEAH PORTER', ['92507', 'Speech therapy', 20]),
  allergy: outpatient(
    'DR. SAM OKAFOR',
    ['95004', 'Allergy skin tests', 1],
    ['95117', 'Allergy injections', 999_999],
  ),
  skin: outpatient('BIRCH DERMATOLOGY', ['99203', 'New patient visit', 1], ['99213', 'Follow-up visit', 4]),
  surgery: {
    provider: 'DR. TOMAS LINDQVIST',
    setting: 'INPATIENT',
    services: [['47562', 'Gallbladder removal', 1]],
  },
} satisfies Record<string, Treatment>;

const { APPROVED, DENIED, PARTIALLY_APPROVED, PENDING, PENDED } = PRIOR_AUTH_STATUSES;

const ofType =
  (type: RecordType) =>
  (
    patient: Person | undefined,
    treatment: Treatment,
    status: string,
    daysAgo: number,
  ): AuthorizationRequest => ({
    ...treatment,
    type,
    patient,
    status,
    daysAgo,
  });

const priorAuth = ofType('PREAUTHORIZATION');
const referral = ofType('REFERRAL');
const review = ofType('RECOMMENDED_CLINICAL_REVIEWS');

type Family = readonly Person[];

const whitakers = ([elena, marcus, june, theo, iris]: Family) => [
  priorAuth(elena, treatments.therapy, APPROVED, 4),
  priorAuth(marcus, treatments.scan, PENDING, 9),
  referral(theo, treatments.allergy, APPROVED, 21),
  review(marcus, treatments.sleep, PENDING, 26),
  priorAuth(iris, treatments.speech, APPROVED, 48),
  priorAuth(theo, treatments.scan, DENIED, 75),
  referral(june, treatments.skin, APPROVED, 96),
  priorAuth(theo, treatments.allergy, APPROVED, 120),
  review(elena, treatments.scan, APPROVED, 150),
  priorAuth(marcus, treatments.sleep, PARTIALLY_APPROVED, 210),
  referral(elena, treatments.skin, PENDED, 260),
  priorAuth(june, treatments.surgery, DENIED, 400),
];

const pick = <Item>(items: readonly Item[], index: number) => items[index % items.length];

/** Cycles through the statuses, the treatments and the family. */
const series = (make: typeof priorAuth, family: Family, length: number) =>
  Array.from({ length }, (_, index) =>
    make(
      pick(family, index + Math.floor(index / 7)),
      pick<Treatment>(Object.values(treatments), index),
      pick(Object.values(PRIOR_AUTH_STATUSES), index),
      3 + index * 4,
    ),
  );

const oddCases = (family: Family) => [
  ...[priorAuth, referral, review].flatMap((make) => [
    ...series(make, family, 6),
    make(family[0], { ...treatments.scan, provider: undefined }, APPROVED, 40),
  ]),
  priorAuth(undefined, treatments.speech, APPROVED, 50),
  priorAuth(
    family[1],
    outpatient('NORTH SHORE REGIONAL ORTHOPEDIC AND SPORTS MEDICINE ASSOC', ['VOID', undefined, 0]),
    'Voided',
    60,
  ),
];

const byMember: Partial<Record<string, (family: Family) => AuthorizationRequest[]>> = {
  elena: whitakers,
  marcus: whitakers,
  jordan: () => [],
  victor: oddCases,
  grace: (family) => [
    ...series(priorAuth, family, 500),
    ...series(referral, family, 40),
    ...series(review, family, 12),
  ],
};

/** By default, a list of one. */
export const requestsOf = (member: SandboxMember): AuthorizationRequest[] =>
  byMember[member.id]?.(member.family) ?? [priorAuth(member, treatments.therapy, APPROVED, 12)];
