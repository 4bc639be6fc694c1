import { useEffectEvent, useLayoutEffect } from 'react';

interface StoredRecord<Data> {
  /** The URL that the store requested last. The other fields belong to it. */
  url?: string | null;
  data?: Data | null;
  isLoading: boolean;
  hasError: boolean;
}

/**
 * The store holds one record of each kind, for whichever URL was requested last. This returns it only while it is the
 * caller's own, and loads it when the screen opens unless it is already held or loading.
 */
export function useLinkedRecord<Data>(
  url: string | undefined,
  stored: StoredRecord<Data>,
  load: (url: string) => void,
) {
  const isOwn = !!url && stored.url === url;
  const reload = url ? () => load(url) : undefined;
  const loadIfMissing = useEffectEvent(() => {
    if (!isOwn || stored.hasError) reload?.();
  });
  // A layout effect, so that an earlier failure isn't painted before the retry.
  useLayoutEffect(() => loadIfMissing(), [url]);

  return {
    data: (isOwn && stored.data) || undefined,
    isLoading: isOwn ? stored.isLoading : !!url,
    hasError: isOwn ? stored.hasError : !url,
    reload,
  };
}
