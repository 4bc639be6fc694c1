import { skipToken } from '@reduxjs/toolkit/query/react';
import { useMemo } from 'react';

import { useUserResourceLink } from '@core/api/resourceHooks';
import { useQueryResult } from '@core/api/useQueryResult';
import { RESOURCE_NAME } from '@core/store/resourceNames';
import {
  compareDates,
  formatDateFromFormatToFormat,
  SHORT_DATE_FORMAT,
  SHORT_DATE_FORMAT_SLASH,
} from '@core/utils/dates';
import { combineStrings } from '@core/utils/text';
import type { MemberPickerItem } from '@ui/components/MemberPicker';

import { useGetHealthHistoryQuery } from './api';
import type { DoctorVisit, MemberHistory, TestResult } from './types';

export function useMyHealthHistory() {
  const link = useUserResourceLink(RESOURCE_NAME.MY_HEALTH_HISTORY);
  return useQueryResult(useGetHealthHistoryQuery(link || skipToken));
}

const pickerItem = ({ mid = '', firstName, lastName, dateOfBirth = '' }: Partial<MemberHistory> = {}) => ({
  id: mid,
  name: combineStrings([firstName, lastName]),
  dob: formatDateFromFormatToFormat(dateOfBirth, {
    fromFormat: SHORT_DATE_FORMAT_SLASH,
    toFormat: SHORT_DATE_FORMAT,
  }),
});

/** The subscriber, always present, followed by the dependents. */
export function useMyHealthHistoryMemberList(): MemberPickerItem[] {
  const { data } = useMyHealthHistory();
  return [data, ...(data?.dependents18 ?? [])].map((member) => pickerItem(member));
}

function useMemberHistory(id: string): MemberHistory | undefined {
  const { data } = useMyHealthHistory();
  return data?.mid === id ? data : data?.dependents18.filter(({ mid }) => mid === id).at(-1);
}

export const useMyHealthHisotryTestResults = (id: string): TestResult[] =>
  useMemberHistory(id)?.testResults ?? [];

const dateOf = ({ lastServiceDate = '' }: DoctorVisit) => ({
  date: lastServiceDate,
  format: SHORT_DATE_FORMAT_SLASH,
});

/** Newest first. */
export function useMyHealthHistoryDoctorVisits(id: string): DoctorVisit[] {
  const visits = useMemberHistory(id)?.doctorVisits;
  return useMemo(() => [...(visits ?? [])].sort((a, b) => compareDates(dateOf(a), dateOf(b))), [visits]);
}
