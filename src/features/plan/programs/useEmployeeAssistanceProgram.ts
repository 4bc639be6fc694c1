import { skipToken } from '@reduxjs/toolkit/query/react';

import { useUserResourceLink } from '@core/api/resourceHooks';
import { useQueryResult } from '@core/api/useQueryResult';
import { RESOURCE_NAME } from '@core/store/resourceNames';

import { useGetEAPQuery } from './api';

export function useEmployeeAssistanceProgram() {
  const getEAPUrl = useUserResourceLink(RESOURCE_NAME.EMPLOYEE_ASSISTANCE_PROGRAM) ?? '';
  const query = useGetEAPQuery(getEAPUrl ? { getEAPUrl } : skipToken);
  const { isError, ...result } = useQueryResult(query);
  return { ...result, didFail: isError };
}
