import { commonApi } from '@core/api/commonApi';
import { recordsOf, withTexts } from '@core/api/normalize';

export interface EngagementOpportunity {
  title?: string;
  /** Plain text. */
  eoBody?: string;
}

export interface EngagementOpportunitiesResponse {
  engagementOpportunities?: EngagementOpportunity[];
}

export const engagementOpportunitiesApi = commonApi('engagementOpportunities').injectEndpoints({
  endpoints: (build) => ({
    getEngagementOpportunities: build.query<
      EngagementOpportunitiesResponse,
      { engagementOpportunitiesUrl: string }
    >({
      query: ({ engagementOpportunitiesUrl }) => engagementOpportunitiesUrl,
      transformResponse: ({ engagementOpportunities }: EngagementOpportunitiesResponse) => ({
        engagementOpportunities: recordsOf(engagementOpportunities)
          .map((opportunity) => withTexts(opportunity, 'title', 'eoBody'))
          .filter(({ title, eoBody }) => title || eoBody),
      }),
    }),
  }),
});

export const { useGetEngagementOpportunitiesQuery } = engagementOpportunitiesApi;
