import { skipToken } from '@reduxjs/toolkit/query/react';
import { useCallback } from 'react';

import { formattedAppAuthUrl } from '@core/api/headers';
import { useUserResourceLink } from '@core/api/resourceLinks';
import { RESOURCE_NAME } from '@core/store/resourceNames';

import { useGetClaimDetailQuery, useGetClaimEobQuery, useGetClaimsQuery } from './api';
import { findClaim } from './claimList';
import type { Claim } from './types';

const noClaims: Claim[] = [];

interface Query<Answer> {
  /** Of this address only; the cache's own `data` may still be that of the address before. */
  currentData?: Answer | null;
  isFetching: boolean;
  isError: boolean;
}

/** An answer without content is a failure, and so is a request that can't be made. */
const outcomeOf = <Answer>({ currentData, isFetching, isError }: Query<Answer>, canBeMade: boolean) => ({
  data: currentData ?? undefined,
  isLoading: isFetching && !currentData,
  isError: isError || currentData === null || !canBeMade,
});

/** The member's claims, in the server's order. */
export function useClaims() {
  const link = useUserResourceLink(RESOURCE_NAME.CLAIMS);
  const { refetch, ...query } = useGetClaimsQuery(link || skipToken);
  const { data, isLoading, isError } = outcomeOf(query, !!link);
  const refetchClaims = useCallback(() => {
    if (link) void refetch();
  }, [link, refetch]);
  return { claims: data?.claims ?? noClaims, isLoading, isError, refetchClaims };
}

/** The detail's address stands in the list, so the detail is loading as long as the list is. */
export function useClaimsDetail(claimId: string) {
  const list = useClaims();
  const link = findClaim(list.claims, claimId)?._links?.['claims-detail-v2']?.href;
  const query = useGetClaimDetailQuery(link || skipToken);
  const { data, isLoading, isError } = outcomeOf(query, !!link);
  return {
    data,
    isLoading: isLoading || (!link && list.isLoading),
    isError: isError && (!!link || !list.isLoading),
    refetch: link ? () => void query.refetch() : list.refetchClaims,
  };
}

/** Downloads the claim's explanation of benefits; `data` is the path of the file. */
export function useClaimEob(claimId: string) {
  const detail = useClaimsDetail(claimId);
  const link = detail.data?._links?.['eob-v2']?.href;
  const formattedUrl = link ? formattedAppAuthUrl(link) : '';
  const fileName = detail.data?.documentControlNumber;
  const query = useGetClaimEobQuery(detail.data ? { claimEobUrl: formattedUrl, fileName } : skipToken);
  const { data, isLoading, isError } = outcomeOf(query, !!detail.data);
  return {
    data,
    formattedUrl,
    isLoading: isLoading || detail.isLoading,
    isError: isError && !detail.isLoading,
    refetch: detail.data ? () => void query.refetch() : detail.refetch,
  };
}
