import type {
  DoctorVisit,
  HealthHistoryRecord,
  MemberHistory,
  TestResult,
} from '../../src/features/priorauth/history/types';
import type { Person, SandboxMember } from '../members/types.ts';

const day = 86_400_000;

const slashDate = (isoDate: string) =>
  `${isoDate.slice(5, 7)}/${isoDate.slice(8, 10)}/${isoDate.slice(0, 4)}`;

const tests: TestResult[] = [
  { testName: 'Hemoglobin A1c', testClass: 'Diabetes screening', units: '%', testResult: '5.3' },
  { testName: 'Total cholesterol', testClass: 'Lipid panel', units: 'mg/dL', testResult: '182' },
  { testName: 'Vitamin D', testClass: 'Nutrition', units: 'ng/mL', testResult: '34' },
  {
    testName: 'Thyroid-stimulating hormone',
    testClass: 'Thyroid function',
    units: 'mIU/L',
    testResult: '2.1',
  },
  { testName: 'Ferritin', testClass: 'Iron studies', units: 'ng/mL', testResult: '' },
  { testName: 'Creatinine', testClass: 'Metabolic panel', units: 'mg/dL', testResult: '0.9' },
];

const visits: DoctorVisit[] = [
  {
    service: 'Annual physical exam',
    lastServiceProviderName: 'DR. IMANI BROOKS',
    providerPhoneNumber: '3125550118',
  },
  {
    service: 'Physical therapy',
    lastServiceProviderName: 'DR. MEI TANAKA',
    providerPhoneNumber: '3125550164',
  },
  {
    service: 'Flu vaccine',
    lastServiceProviderName: 'LAKESIDE FAMILY MEDICINE',
    providerPhoneNumber: '3125550131',
  },
  { service: 'Skin exam', lastServiceProviderName: 'BIRCH DERMATOLOGY', providerPhoneNumber: '3125550187' },
];

/** How many tests and visits the signed-in member has; each further adult has fewer. */
const counts: Partial<Record<string, number>> = { jordan: 0, grace: 120 };

const take = <Item>(items: readonly Item[], start: number, length: number) =>
  Array.from({ length }, (_, index) => items[(start + index) % items.length]);

function historyOf(person: Person, position: number, count: number, now: number): MemberHistory {
  const length = Math.max(0, count - position);
  return {
    mid: person.mid,
    firstName: person.firstName,
    lastName: person.lastName,
    dateOfBirth: slashDate(person.dateOfBirth),
    testResults: take(tests, position * 2, length),
    // The server doesn't sort visits.
    doctorVisits: take(visits, position, length).map((visit, index) => ({
      ...visit,
      lastServiceDate: slashDate(new Date(now - (5 + ((200 + index * 173) % 360)) * day).toISOString()),
    })),
  };
}

const isAdult = ({ dateOfBirth }: Person, now: number) => now - Date.parse(dateOfBirth) >= 18 * 365.25 * day;

/** Only the subscriber gets the histories of the other adults. */
export function healthHistoryOf(member: SandboxMember, now: number): HealthHistoryRecord {
  const others =
    member.relationship === 'subscriber'
      ? member.family.slice(1).filter((person) => isAdult(person, now))
      : [];
  const position = (person: Person) => member.family.findIndex(({ mid }) => mid === person.mid);
  const [own, ...dependents18] = [member, ...others].map((person) =>
    historyOf(person, position(person), counts[member.id] ?? 4, now),
  );
  if (member.id === 'victor') {
    own.doctorVisits.push({ service: 'Lab work' }, {});
    own.testResults.push({ testName: 'Urinalysis' });
  }
  return { ...own, dependents18 };
}
