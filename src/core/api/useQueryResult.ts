import { useCallback } from 'react';

interface Query<Data> {
  /** Data for the current argument; RTK Query's `data` may still be from the previous one. */
  currentData?: Data;
  isFetching: boolean;
  isError: boolean;
  refetch: () => unknown;
}

/**
 * Maps a query result to screen state. A query that is skipped because the member lacks its link is reported
 * as an error without `refetch`, so that the screen offers no retry.
 */
export function useQueryResult<Data>(
  { currentData, isFetching, isError, refetch }: Query<Data>,
  isEnabled: boolean,
) {
  const reload = useCallback(() => void refetch(), [refetch]);
  return {
    data: currentData,
    isLoading: isFetching && !currentData,
    isError: isError || !isEnabled,
    refetch: isEnabled ? reload : undefined,
  };
}
