import { useCallback } from 'react';

interface Query<Data> {
  /** Data for the current argument; RTK Query's `data` may still be from the previous one. */
  currentData?: Data;
  isFetching: boolean;
  isError: boolean;
  /** The query is skipped. */
  isUninitialized: boolean;
  refetch: () => unknown;
}

/**
 * Maps a query result to screen state. A query that is skipped because the member lacks its link is reported
 * as an error without `refetch`, so that the screen offers no retry.
 */
export function useQueryResult<Data>({
  currentData,
  isFetching,
  isError,
  isUninitialized: isSkipped,
  refetch,
}: Query<Data>) {
  const reload = useCallback(() => void refetch(), [refetch]);
  return {
    data: currentData,
    isLoading: isFetching && !currentData,
    isError: isError || isSkipped,
    refetch: isSkipped ? undefined : reload,
  };
}
