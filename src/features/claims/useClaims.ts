import { skipToken } from '@reduxjs/toolkit/query/react';

import { formattedAppAuthUrl } from '@core/api/headers';
import { useUserResourceLink } from '@core/api/resourceHooks';
import { useQueryResult } from '@core/api/useQueryResult';
import { RESOURCE_NAME } from '@core/store/resourceNames';
import { combineStrings } from '@core/utils/text';

import { useGetClaimDetailQuery, useGetClaimEobQuery, useGetClaimsQuery } from './api';
import { detailUrlOf, findClaim } from './claimList';
import type { Claim } from './types';

const noClaims: Claim[] = [];

/** The member's claims, in the server's order. */
export function useClaims() {
  const link = useUserResourceLink(RESOURCE_NAME.CLAIMS);
  const { data, refetch, ...outcome } = useQueryResult(useGetClaimsQuery(link || skipToken));
  return { claims: data?.claims ?? noClaims, ...outcome, refetchClaims: refetch };
}

/** Without `detailUrl`, takes the URL of the first claim with this ID, and is loading until the list has loaded. */
export function useClaimsDetail(claimId: string, detailUrl?: string) {
  const list = useClaims();
  const link = detailUrl ?? detailUrlOf(findClaim(list.claims, claimId));
  const isWaitingForList = !link && list.isLoading;
  const { data, isLoading, isError, refetch } = useQueryResult(useGetClaimDetailQuery(link || skipToken));
  return {
    data,
    isLoading: isLoading || isWaitingForList,
    isError: isError && !isWaitingForList,
    refetch: link ? refetch : list.refetchClaims,
  };
}

/** Downloads the claim's explanation of benefits; `data` is the path of the file. */
export function useClaimEob(claimId: string, detailUrl?: string) {
  const detail = useClaimsDetail(claimId, detailUrl);
  const link = detail.data?._links?.['eob-v2']?.href;
  const formattedUrl = link ? formattedAppAuthUrl(link) : '';
  // An adjusted claim has the ID and the number of the original. On phones, its file would replace the other one.
  const claimsWithId = useClaims().claims.filter((claim) => claim.claimId === claimId);
  const index = claimsWithId.findIndex((claim) => detailUrlOf(claim) === detailUrl);
  const fileName = combineStrings([detail.data?.documentControlNumber, index > 0 ? index + 1 : ''], '-');
  const query = useGetClaimEobQuery(detail.data ? { claimEobUrl: formattedUrl, fileName } : skipToken);
  const { data, isError, refetch } = useQueryResult(query);
  return {
    data,
    formattedUrl,
    // Also while it is downloaded again: a browser saves the file when its path is shown.
    isLoading: query.isFetching || detail.isLoading,
    isError: isError && !detail.isLoading,
    refetch: detail.data ? refetch : detail.refetch,
  };
}
