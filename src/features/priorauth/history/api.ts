import { commonApi } from '@core/api/commonApi';
import { recordsOf, withTexts } from '@core/api/normalize';

import type { HealthHistoryRecord, MemberHistory } from './types';

const historyOf = (member: MemberHistory): MemberHistory => ({
  ...withTexts(member, 'mid', 'firstName', 'lastName', 'dateOfBirth'),
  testResults: recordsOf(member.testResults).map((test) =>
    withTexts(test, 'testName', 'testClass', 'units', 'testResult'),
  ),
  doctorVisits: recordsOf(member.doctorVisits).map((visit) =>
    withTexts(visit, 'service', 'lastServiceDate', 'lastServiceProviderName', 'providerPhoneNumber'),
  ),
});

export const myHealthHistoryApi = commonApi('myHealthHistory').injectEndpoints({
  endpoints: (build) => ({
    getHealthHistory: build.query<HealthHistoryRecord, string>({
      query: (url) => url,
      transformResponse: (record: HealthHistoryRecord) => ({
        ...historyOf(record),
        dependents18: recordsOf(record.dependents18).map(historyOf),
      }),
    }),
  }),
});

export const { useGetHealthHistoryQuery } = myHealthHistoryApi;
