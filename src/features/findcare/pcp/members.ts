import { endDateOf, idOf, isSameId, recordsOf, withTexts, type ServerId } from '@core/api/normalize';
import { currentYear } from '@core/utils/dates';
import { combineStrings } from '@core/utils/text';
import type { MemberPickerItem } from '@ui/components/MemberPicker';

import type { PcpMember, PcpViewResponse } from './apiTypes';

/** Nobody plans a change further ahead, and a rule without an end would offer thousands of years. */
const lastDay = `${currentYear + 1}-12-31`;

function ruleOf(sent: PcpMember['effectiveDateChangeRule']) {
  const latestDate = endDateOf(sent?.latestDate);
  return {
    ...withTexts(sent ?? {}, 'earliestDate', 'selectionType'),
    latestDate: latestDate && latestDate > lastDay ? lastDay : latestDate,
  };
}

const normalizeMember = (member: PcpMember): PcpMember => ({
  ...withTexts(member, 'firstName', 'lastName', 'dateOfBirth'),
  mid: idOf(member.mid),
  primaryCareProvider: recordsOf(member.primaryCareProvider),
  medicalGroup: recordsOf(member.medicalGroup),
  effectiveDateChangeRule: ruleOf(member.effectiveDateChangeRule),
});

export const normalizeView = ({ providers }: PcpViewResponse): PcpViewResponse => ({
  providers: [{ members: recordsOf(recordsOf(providers).at(0)?.members).map(normalizeMember) }],
});

/** The members of the family who have a provider. */
export const membersWithProviders = ({ providers }: PcpViewResponse): PcpMember[] =>
  providers?.[0]?.members?.filter(
    ({ primaryCareProvider, medicalGroup }) => primaryCareProvider?.length || medicalGroup?.length,
  ) ?? [];

export const memberName = (member: PcpMember | null) => combineStrings([member?.firstName, member?.lastName]);

export const hasMoreThanOneMember = (members: readonly PcpMember[]) => members.length > 1;

export const getActiveMemberIndex = (members: readonly PcpMember[], mid: ServerId) =>
  Math.max(
    0,
    members.findIndex((member) => isSameId(member.mid, mid)),
  );

export const getSelectedMember = (members: readonly PcpMember[], mid: ServerId) =>
  members.find((member) => isSameId(member.mid, mid)) ?? null;

export const mapMemberPickerData = (members: readonly PcpMember[]): MemberPickerItem[] =>
  members.map((member) => ({ id: String(member.mid), name: memberName(member), dob: member.dateOfBirth }));
