import { combineStrings } from '@core/utils/text';

import { isDentalCoverage } from './plans';
import {
  RELATIONSHIP_CODE,
  type CoverageMember,
  type CoveragePlan,
  type CoverageRecord,
  type DentalMember,
  type UICoverageMember,
} from './types';

const precedence: (string | undefined)[] = [
  RELATIONSHIP_CODE.SUBSCRIBER,
  RELATIONSHIP_CODE.SPOUSE,
  RELATIONSHIP_CODE.DEPENDANT,
];

/** -1 for an unknown relationship. */
const rankOf = ({ relationshipCode }: UICoverageMember) => precedence.indexOf(relationshipCode);

/** Dental plans list their members without ids, so they are matched by name and date of birth. */
export function getPolicyMemberMatchingDentalMember(
  coverage: CoverageRecord | null | undefined,
  { firstName, lastName, dateOfBirth }: DentalMember,
): CoverageMember | null {
  if (!firstName || !lastName) return null;
  const isSamePerson = (member: CoverageMember) =>
    member.firstName?.toLowerCase() === firstName.toLowerCase() &&
    member.lastName?.toLowerCase() === lastName.toLowerCase() &&
    member.dateOfBirth === dateOfBirth;
  return coverage?.members?.find(isSamePerson) ?? null;
}

const toUIMember = (member: CoverageMember, person: DentalMember = member): UICoverageMember => ({
  birthday: person.dateOfBirth,
  memberId: member.memberId,
  mid: member.mid,
  name: combineStrings([person.firstName, person.lastName]),
  relationshipCode: member.relationshipTypeCode,
  policyEffectiveStartDate: member.policyEffectiveDates?.start,
});

/** The people a plan covers: a dental plan's own list, or else everyone on the policy. */
export function getCoverageMembers(
  coverage?: CoverageRecord | null,
  plan?: CoveragePlan | null,
): UICoverageMember[] {
  if (!coverage || !plan) return [];
  if (isDentalCoverage(plan)) {
    // Each is matched once, so that namesakes without a date of birth don't share a record.
    const unmatched = new Set(coverage.members);
    return (plan.dentalMembers ?? []).flatMap((person) => {
      const member = getPolicyMemberMatchingDentalMember({ ...coverage, members: [...unmatched] }, person);
      if (!member) return [];
      unmatched.delete(member);
      return toUIMember(member, person);
    });
  }
  return (coverage.members ?? [])
    .map((member) => ({ ...toUIMember(member), showKeswin: member.showKeswin === true }))
    .sort((first, second) => rankOf(first) - rankOf(second));
}

/** The only member, else the one with `mid`, else the first by relationship. */
export function getInitialCoverageMember(
  members?: readonly UICoverageMember[] | null,
  { mid }: { mid?: number } = {},
): UICoverageMember | null {
  if (!members) return null;
  if (members.length === 1) return members[0];
  const candidates = [
    ...(mid ? members.filter((member) => member.mid === mid) : []),
    ...precedence.flatMap((code) => members.filter(({ relationshipCode }) => relationshipCode === code)),
  ];
  return candidates[0] ?? null;
}

/** Subscriber, spouse, dependents from youngest to oldest, then anyone else. */
export function sortMembersForPicker(members: readonly UICoverageMember[]): UICoverageMember[] {
  const positionOf = (member: UICoverageMember) => (rankOf(member) < 0 ? precedence.length : rankOf(member));
  return [...members].sort((first, second) => {
    const areDependents = [first, second].every(
      ({ relationshipCode }) => relationshipCode === RELATIONSHIP_CODE.DEPENDANT,
    );
    return areDependents
      ? (second.birthday ?? '').localeCompare(first.birthday ?? '')
      : positionOf(first) - positionOf(second);
  });
}
