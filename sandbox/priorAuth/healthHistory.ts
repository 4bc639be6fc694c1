import type { HealthHistoryRecord, MemberHistory, TestResult } from '../../src/features/healthhistory/types';
import type { ClaimRecord } from '../claims/claim.ts';
import type { Language } from '../language.ts';
import type { Localized, Person, SandboxMember } from '../members/types.ts';
import { noise } from '../places.ts';

const day = 86_400_000;

const slashDate = (isoDate: string) =>
  `${isoDate.slice(5, 7)}/${isoDate.slice(8, 10)}/${isoDate.slice(0, 4)}`;

const tests: (Omit<TestResult, 'testName' | 'testClass'> & { name: Localized; panel: Localized })[] = [
  {
    name: { en: 'Hemoglobin A1c', es: 'Hemoglobina A1c' },
    panel: { en: 'Diabetes screening', es: 'Detección de diabetes' },
    units: '%',
    testResult: '5.3',
  },
  {
    name: { en: 'Total cholesterol', es: 'Colesterol total' },
    panel: { en: 'Lipid panel', es: 'Panel de lípidos' },
    units: 'mg/dL',
    testResult: '182',
  },
  {
    name: { en: 'Vitamin D', es: 'Vitamina D' },
    panel: { en: 'Nutrition', es: 'Nutrición' },
    units: 'ng/mL',
    testResult: '34',
  },
  {
    name: { en: 'Thyroid-stimulating hormone', es: 'Hormona estimulante de la tiroides' },
    panel: { en: 'Thyroid function', es: 'Función tiroidea' },
    units: 'mIU/L',
    testResult: '2.1',
  },
  {
    name: { en: 'Ferritin', es: 'Ferritina' },
    panel: { en: 'Iron studies', es: 'Estudios de hierro' },
    units: 'ng/mL',
    testResult: '',
  },
  {
    name: { en: 'Creatinine', es: 'Creatinina' },
    panel: { en: 'Metabolic panel', es: 'Panel metabólico' },
    units: 'mg/dL',
    testResult: '0.9',
  },
];

/** How many tests the signed-in member has; each further adult has fewer. */
const counts: Partial<Record<string, number>> = { jordan: 0, grace: 120 };

const take = <Item>(items: readonly Item[], start: number, length: number) =>
  Array.from({ length: Math.max(0, length) }, (_, index) => items[(start + index) % items.length]);

const phoneOf = (provider: string) => `51555501${Math.floor(10 + noise(provider) * 90)}`;

const isAdult = ({ dateOfBirth }: Person, now: number) => now - Date.parse(dateOfBirth) >= 18 * 365.25 * day;

/** Only the subscriber gets the histories of the other adults. The doctor visits are those on the claims. */
export function healthHistoryOf(
  member: SandboxMember,
  claims: readonly ClaimRecord[],
  now: number,
  language: Language,
): HealthHistoryRecord {
  const historyOf = (person: Person): MemberHistory => {
    const position = member.family.indexOf(person);
    const { mid, firstName, lastName, dateOfBirth } = person;
    return {
      mid,
      firstName,
      lastName,
      dateOfBirth: slashDate(dateOfBirth),
      testResults: take(tests, position * 2, (counts[member.id] ?? 4) - position).map(
        ({ name, panel, ...result }) => ({ ...result, testName: name[language], testClass: panel[language] }),
      ),
      doctorVisits: claims
        .filter(
          ({ category, patient, status }) =>
            category === 'medical' && patient === person && status !== 'inProcess',
        )
        .map(({ provider, services, date }) => ({
          service: services[0].description[language],
          lastServiceProviderName: provider,
          providerPhoneNumber: phoneOf(provider),
          lastServiceDate: slashDate(date),
        })),
    };
  };

  const [subscriber, ...relatives] = member.family;
  const isSubscriber = member.mid === subscriber.mid;
  const others = isSubscriber ? relatives.filter((person) => isAdult(person, now)) : [];
  const own = historyOf(member.family.find(({ mid }) => mid === member.mid) ?? subscriber);
  if (member.id === 'victor') {
    own.doctorVisits.push({ service: 'Lab work' }, {});
    own.testResults.push({ testName: 'Urinalysis' });
  }
  return { ...own, dependents18: others.map(historyOf) };
}
