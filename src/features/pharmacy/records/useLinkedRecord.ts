import { useEffectEvent, useLayoutEffect } from 'react';

interface StoredRecord<Data> {
  /** The URL that the store requested last. The other fields belong to it. */
  url?: string | null;
  data?: Data | null;
  isLoading: boolean;
  hasError: boolean;
}

/**
 * The store holds one record of each kind: that of the URL requested last. This returns the stored record only if it
 * belongs to `url`. If it doesn't, or its request has failed, this requests it when the screen opens.
 */
export function useLinkedRecord<Data>(
  url: string | undefined,
  stored: StoredRecord<Data>,
  load: (url: string) => void,
) {
  const isStored = !!url && stored.url === url;
  const reload = url ? () => load(url) : undefined;
  const loadIfMissing = useEffectEvent(() => {
    if (!isStored || stored.hasError) reload?.();
  });
  // A layout effect, so that an earlier failure isn't painted before the retry.
  useLayoutEffect(() => loadIfMissing(), [url]);

  return {
    data: (isStored && stored.data) || undefined,
    isLoading: isStored ? stored.isLoading : !!url,
    hasError: isStored ? stored.hasError : !url,
    reload,
  };
}
