import { addDays } from 'date-fns/addDays';
import { subDays } from 'date-fns/subDays';

import { apiDate } from '../../format.ts';
import type { Person, SandboxMember, SandboxPlan } from '../../members/types.ts';
import { drugNamed, drugs } from '../search/drugs.ts';
import { homePharmacies } from '../search/pharmacies.ts';

import { type PharmacyRecords, type Prescription, type Reminder, type Review } from './records.ts';

const ready = 'Ready for Refill';
const overdue = 'Overdue Refill';
const expired = 'Rx Expired';
const singleFill = 'Single Fill Rx';
const filled = 'Filled';
const noAction = 'No Action Needed';

/** `person` is the position in the family. */
type PrescriptionSeed = [
  person: number,
  drug: string,
  status: string,
  daysAgo: number,
  more?: Partial<Prescription>,
];
type ReviewSeed = [
  person: number,
  drug: string,
  status: string,
  daysAgo: number,
  outcome?: Review['outcome'],
];

interface Household {
  prescriptions: PrescriptionSeed[];
  reviews?: ReviewSeed[];
  savings: PharmacyRecords['savings'];
}

const past = { isPast: true };
const specialist = { prescriber: 'Tomas Lindqvist' };
const note = {
  noteId: 9001,
  note: 'Take in the evening. Ask about switching to the generic at the next visit.',
};

const whitakers: Household = {
  prescriptions: [
    [0, 'Corvastat 20', ready, 24, { note }],
    [2, 'Albuterol', ready, 26],
    [0, 'Levothyroxine 50', filled, 27, { refillsRemaining: 5 }],
    [1, 'Lisinopril 10', overdue, 41],
    [0, 'Lisinopril 10', noAction, 29, { refillsRemaining: 5 }],
    [1, 'Immunara', ready, 30, specialist],
    [3, 'Amoxicillin 250', singleFill, 33],
    [0, 'Sumatriptan', expired, 58, specialist],
    [4, 'Cetirizine', overdue, 44],
    [1, 'Meloxicam', expired, 210, past],
    [2, 'Azithromycin', singleFill, 260, past],
    [0, 'Omeprazole 20', expired, 400, past],
  ],
  reviews: [
    [0, 'Migravel', 'In Review', 3],
    [2, 'Budesonide', 'New', 1],
    [0, 'Corvastat 20', 'Approved', 125],
    [1, 'Levantra', 'Denied', 130, 'denied'],
    [1, 'Immunara', 'Expiring', 345],
    [0, 'Sumatriptan', 'Expired', 420],
    [1, 'Apixaban', 'Closed', 500],
  ],
  savings: 'found',
};

/** The subscriber has no medications, and the records have gaps. */
const salazars: Household = {
  prescriptions: [
    [1, 'Serenova', ready, 25],
    [2, 'Insulin Glargine', 'ready for refill', 26, specialist],
    [1, 'Metoprolol Succinate', filled, 28, { isIncomplete: true, refillsRemaining: 5 }],
    [3, 'Montelukast 5', 'On Hold', 27, { refillsRemaining: 5 }],
  ],
  reviews: [
    [2, 'Glucavera', 'Pended', 6],
    [1, 'Serenova', 'Closed', 60, 'withdrawn'],
  ],
  savings: 'found',
};

const statuses = [filled, ready, noAction, filled, overdue, singleFill, filled, expired];
/** The latest fills, which the pharmacy tab shows first, are 3 to 29 days old. */
const statusAt = (index: number) => {
  if (index < 9) return filled;
  return index < 14 ? ready : statuses[index % statuses.length];
};

const prescribers = ['Imani Brooks', 'Tomas Lindqvist', 'Priscilla Oyelaran', 'Henry Castellano'];

const lindholms: Household = {
  prescriptions: Array.from({ length: 500 }, (_, index) => [
    index % 7,
    drugs[(index * 5) % drugs.length].name,
    index < 400 ? statusAt(index) : expired,
    3 + index * 2,
    { isPast: index >= 400, prescriber: prescribers[index % prescribers.length] },
  ]),
  savings: 'found',
};

const single = (savings: Household['savings']): Household => ({
  prescriptions: [
    [0, 'Metformin 500', filled, 8],
    [0, 'Losartan 50', ready, 26],
  ],
  savings,
});

const households: Record<string, Household> = {
  elena: whitakers,
  marcus: whitakers,
  victor: salazars,
  grace: lindholms,
  priya: single('checking'),
};

const householdOf = (memberId: string) => households[memberId] ?? single('none');

function prescriptionOf(
  seed: PrescriptionSeed,
  index: number,
  family: readonly Person[],
  now: Date,
): Prescription {
  const [position, name, status, daysAgo, more] = seed;
  const person = family[position];
  const authorizedRefills = status === singleFill ? 0 : 5;
  return {
    id: 71_001 + index,
    person,
    drug: drugNamed(name),
    status,
    isPast: false,
    filledOn: subDays(now, daysAgo),
    authorizedRefills,
    refillsRemaining: status === expired ? 0 : Math.min(authorizedRefills, 2 + (index % 3)),
    prescriber: person.relationship === 'child' ? 'Priscilla Oyelaran' : 'Imani Brooks',
    pharmacy: homePharmacies[position % 2],
    ...more,
  };
}

export const prescriptionsOf = (memberId: string, family: readonly Person[], now: Date): Prescription[] =>
  householdOf(memberId).prescriptions.map((seed, index) => prescriptionOf(seed, index, family, now));

/** Earlier reminders stay: an overdue refill was ready first, so it has two. */
const reminderTypes = new Map([
  [ready.toLowerCase(), [ready]],
  [overdue.toLowerCase(), [ready, overdue]],
  [expired.toLowerCase(), [expired]],
]);

function remindersOf(prescriptions: readonly Prescription[], now: Date): Reminder[] {
  const reminders: Reminder[] = prescriptions
    .filter(({ isPast }) => !isPast)
    .flatMap((prescription) =>
      (reminderTypes.get(prescription.status.toLowerCase()) ?? []).map((type) => ({
        prescription,
        type,
        triggerDate: apiDate(addDays(prescription.filledOn, type === ready ? 23 : 33)),
      })),
    );
  // Families have already snoozed one.
  const last = reminders.at(-1);
  if (last && reminders.length > 2)
    Object.assign(last, { status: 'Snoozed', triggerDate: apiDate(addDays(now, 2)) });
  return reminders;
}

/** Only a member's first plan has records, so the others show the empty states. */
export function recordsOfPlan(
  { id, family, plans }: SandboxMember,
  plan: SandboxPlan,
  now: Date,
): PharmacyRecords {
  if (plan !== plans[0]) return { prescriptions: [], reminders: [], reviews: [], savings: 'none' };
  const household = householdOf(id);
  const prescriptions = prescriptionsOf(id, family, now);
  return {
    prescriptions,
    reminders: remindersOf(prescriptions, now),
    reviews: (household.reviews ?? []).map(([position, name, status, daysAgo, outcome], index) => {
      const person = family[position];
      const drug = drugNamed(name);
      const prescription = prescriptions.find((own) => own.person === person && own.drug === drug);
      return {
        id: `CR-${480_215 + index * 37}`,
        person,
        drug,
        status,
        submittedOn: subDays(now, daysAgo),
        outcome,
        requestedBy: prescription?.prescriber ?? specialist.prescriber,
      };
    }),
    savings: household.savings,
  };
}
