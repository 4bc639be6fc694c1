import { useCallback } from 'react';

interface Query<Answer> {
  /** Of this argument only; the cache's own `data` may still be that of the one before. */
  currentData?: Answer;
  isFetching: boolean;
  isError: boolean;
  refetch: () => unknown;
}

/**
 * What a screen is told of a query. One that can't be made, since the member lacks its link, is skipped and counts
 * as failed.
 */
export function useOutcome<Answer>(
  { currentData, isFetching, isError, refetch }: Query<Answer>,
  canBeMade: boolean,
) {
  const ask = useCallback(() => {
    if (canBeMade) void refetch();
  }, [canBeMade, refetch]);
  return {
    data: currentData,
    isLoading: isFetching && !currentData,
    isError: isError || !canBeMade,
    refetch: ask,
  };
}
