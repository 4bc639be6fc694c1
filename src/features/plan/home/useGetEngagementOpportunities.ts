import { skipToken } from '@reduxjs/toolkit/query/react';

import { useUserResourceLink } from '@core/api/resourceHooks';
import { useQueryResult } from '@core/api/useQueryResult';
import { RESOURCE_NAME } from '@core/store/resourceNames';

import { useGetEngagementOpportunitiesQuery } from './engagementApi';

export function useGetEngagementOpportunities() {
  const link = useUserResourceLink(RESOURCE_NAME.ENGAGEMENT_OPPORTUNITIES);
  const query = useGetEngagementOpportunitiesQuery(link ? { engagementOpportunitiesUrl: link } : skipToken);
  const { data, ...outcome } = useQueryResult(query);
  return { ...outcome, data: data?.engagementOpportunities ?? [] };
}
