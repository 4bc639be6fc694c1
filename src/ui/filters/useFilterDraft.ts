import { useState } from 'react';

import type { ActiveFilters, FilterSet } from './model';

/**
 * The copy of the pending filters that an overview edits. The overview stays open under the selection screens,
 * which change the pending filters themselves, so the copy follows those.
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
