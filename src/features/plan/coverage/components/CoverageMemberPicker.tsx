import { useAppSelector } from '@core/store/hooks';
import { userMIDSelector } from '@core/store/userSelectors';
import { safeParseInt } from '@core/utils/numbers';
import { MemberPicker } from '@ui/components/MemberPicker';

import { sortMembersForPicker } from '../members';
import type { UICoverageMember } from '../types';

interface CoverageMemberPickerProps {
  members: readonly UICoverageMember[];
  activeMember: UICoverageMember;
  onChange: (member: UICoverageMember) => void;
}

/** Renders nothing for a plan that covers only the signed-in member. */
export function CoverageMemberPicker({ members, activeMember, onChange }: CoverageMemberPickerProps) {
  const userMID = safeParseInt(useAppSelector(userMIDSelector));
  // A member without both ids can't be selected.
  const sorted = sortMembersForPicker(members).filter(
    (member) => member === activeMember || (member.memberId && member.mid),
  );
  if (sorted.length < 2 && activeMember.mid === userMID) return null;
  return (
    <MemberPicker
      members={sorted.map(({ memberId = '', name, birthday }) => ({ id: memberId, name, dob: birthday }))}
      memberIndex={sorted.indexOf(activeMember)}
      onChange={(id) => {
        const chosen = sorted.find(({ memberId }) => memberId === id);
        if (chosen) onChange(chosen);
      }}
    />
  );
}
