import { commonApi } from '@core/api/commonApi';
import { getErrorString } from '@core/api/errorText';

import { readClaimDetail, readClaims } from './responses';
import type { ClaimDetailRecord, ClaimsResponse } from './types';

interface EobRequest {
  claimEobUrl: string;
  fileName?: string;
}

export const claimsApi = commonApi('claimsApi').injectEndpoints({
  endpoints: (build) => ({
    getClaims: build.query<ClaimsResponse, string>({
      query: (url) => url,
      transformResponse: readClaims,
      // Diffing thousands of claims against the previous response is slower than re-rendering them.
      structuralSharing: false,
    }),
    getClaimDetail: build.query<ClaimDetailRecord, string>({
      query: (url) => url,
      transformResponse: readClaimDetail,
    }),

    /** Downloads the explanation of benefits and returns its file path. */
    getClaimEob: build.query<string, EobRequest>({
      async queryFn({ claimEobUrl, fileName }) {
        try {
          const name = fileName || 'download';
          // Keeps the code for downloads out of the start-up bundle.
          const { getAttachmentUrlEndpoint } = await import('@core/api/documents');
          return {
            data: await getAttachmentUrlEndpoint(claimEobUrl, 'claim-eob', name, 'GET', 'pdf', {}, false),
          };
        } catch (failure) {
          return { error: { message: getErrorString(failure) } };
        }
      },
    }),
  }),
});

export const { useGetClaimsQuery, useGetClaimDetailQuery, useGetClaimEobQuery } = claimsApi;
