import { sampleFamily } from '../../src/resources/samples/family.ts';

import type { Person } from './types.ts';

type Relative = Pick<Person, 'firstName' | 'dateOfBirth'> & Partial<Person>;

/** The subscriber comes first. Relatives share the last name and get the ids that follow the subscriber's. */
export function familyOf(
  subscriber: Omit<Person, 'relationship' | 'memberId'> & Partial<Person>,
  { spouse, children = [] }: { spouse?: Relative; children?: Relative[] } = {},
): [Person, ...Person[]] {
  const first: Person = { memberId: `${subscriber.mid}01`, ...subscriber, relationship: 'subscriber' };
  const relatives = [
    ...(spouse ? [{ ...spouse, relationship: 'spouse' as const }] : []),
    ...children.map((child) => ({ ...child, relationship: 'child' as const, isDependant: true })),
  ];
  const next = (id: string, index: number) => String(Number(id) + index + 1);
  return [
    first,
    ...relatives.map((relative, index) => ({
      lastName: first.lastName,
      mid: next(first.mid, index),
      memberId: next(first.memberId, index),
      ...relative,
    })),
  ];
}

export const whitakers = familyOf(
  { ...sampleFamily.subscriber, middleInitial: 'M', mid: '400218637', gender: 'F' },
  {
    spouse: { ...sampleFamily.spouse, gender: 'M' },
    children: [
      { ...sampleFamily.dependant, gender: 'F' },
      { firstName: 'THEO', dateOfBirth: '2014-08-22', gender: 'M' },
      { firstName: 'IRIS', dateOfBirth: '2017-03-05', gender: 'F' },
    ],
  },
);
