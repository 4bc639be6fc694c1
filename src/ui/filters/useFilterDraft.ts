import { useState } from 'react';

import type { ActiveFilters, FilterSet } from './model';

/**
 * The overview's draft copy of the pending filters. The overview stays mounted below the selection screens,
 * which update the pending filters directly, so the draft is kept in sync with them.
 */
export const useFilterDraft = (pendingFilters: ActiveFilters) => {
  const [copied, setCopied] = useState(pendingFilters);
  const [draft, setDraft] = useState<FilterSet>({ activeFilters: pendingFilters });
  if (copied !== pendingFilters) {
    setCopied(pendingFilters);
    setDraft({ activeFilters: pendingFilters });
  }
  return [draft, setDraft] as const;
};
