import { PRIOR_AUTH_STATUSES, type RecordType } from '../../src/features/priorauth/constants.ts';
import type { Localized, Person, SandboxMember } from '../members/types.ts';

export interface Treatment {
  provider?: string;
  setting: 'INPATIENT' | 'OUTPATIENT';
  /** With a partial approval, the last one is denied. */
  services: [code: string, description: Localized | undefined, units: number][];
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
    'NORTH RIDGE PHYSICAL THERAPY',
    ['97161', { en: 'Physical therapy evaluation', es: 'Evaluación de fisioterapia' }, 1],
    ['97110', { en: 'Therapeutic exercises', es: 'Ejercicios terapéuticos' }, 12],
  ),
  scan: outpatient('DR. OMAR HADDAD', [
    '73721',
    { en: 'MRI of the knee', es: 'Resonancia magnética de la rodilla' },
    1,
  ]),
  sleep: outpatient(
    'DR. ANNA KOWAL',
    ['95810', { en: 'Sleep study', es: 'Estudio del sueño' }, 1],
    ['E0601', { en: 'CPAP device', es: 'Equipo de CPAP' }, 1],
  ),
  speech: outpatient('DR. LEAH PORTER', ['92507', { en: 'Speech therapy', es: 'Terapia del habla' }, 20]),
  allergy: outpatient(
    'DR. RUTH MENSAH',
    ['95004', { en: 'Allergy skin tests', es: 'Pruebas cutáneas de alergia' }, 1],
    ['95117', { en: 'Allergy injections', es: 'Inyecciones para la alergia' }, 999_999],
  ),
  skin: outpatient(
    'BIRCH DERMATOLOGY',
    ['99203', { en: 'New patient visit', es: 'Primera consulta' }, 1],
    ['99213', { en: 'Follow-up visit', es: 'Consulta de seguimiento' }, 4],
  ),
  surgery: {
    provider: 'SAINT ALDA HOSPITAL',
    setting: 'INPATIENT',
    services: [['47562', { en: 'Gallbladder removal', es: 'Extirpación de la vesícula biliar' }, 1]],
  },
} satisfies Record<string, Treatment>;

const { APPROVED, DENIED, PARTIALLY, PARTIALLY_APPROVED, PENDING, PENDED } = PRIOR_AUTH_STATUSES;
const statuses = [APPROVED, PENDING, PARTIALLY_APPROVED, DENIED, PENDED, PARTIALLY];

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
      pick(statuses, index),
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
  samuel: ([samuel]) => [priorAuth(samuel, treatments.scan, APPROVED, 138)],
  walter: ([walter]) => [priorAuth(walter, treatments.sleep, PENDING, 6)],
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
