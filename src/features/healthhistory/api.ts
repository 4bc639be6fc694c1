import { commonApi } from '@core/api/commonApi';
import { phoneOf, recordsOf, textOf, withTexts } from '@core/api/normalize';

import type { HealthHistoryRecord, MemberHistory } from './types';

const historyOf = (member: MemberHistory, position: number): MemberHistory => ({
  ...withTexts(member, 'firstName', 'lastName', 'dateOfBirth'),
  // The screens look a member up by ID, so members without one must not share it.
  mid: textOf(member.mid) || `position-${position}`,
  testResults: recordsOf(member.testResults).map((test) =>
    withTexts(test, 'testName', 'testClass', 'units', 'testResult'),
  ),
  doctorVisits: recordsOf(member.doctorVisits).map((visit) => ({
    ...withTexts(visit, 'service', 'lastServiceDate', 'lastServiceProviderName'),
    providerPhoneNumber: phoneOf(visit.providerPhoneNumber),
  })),
});

export const myHealthHistoryApi = commonApi('myHealthHistory').injectEndpoints({
  endpoints: (build) => ({
    getHealthHistory: build.query<HealthHistoryRecord, string>({
      query: (url) => url,
      transformResponse: (record: HealthHistoryRecord) => ({
        ...historyOf(record, 0),
        dependents18: recordsOf(record.dependents18).map((member, index) => historyOf(member, index + 1)),
      }),
    }),
  }),
});

export const { useGetHealthHistoryQuery } = myHealthHistoryApi;
