import { useState } from 'react';

import { onCheckboxChange, onClearFilter, onClearFiltersByType } from './filterSet';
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
  return {
    draft,
    setDraft,
    /** The props of a section whose values are selected on a separate screen. */
    section: {
      pendingActiveFilterUpdates: draft,
      onClearFilter: (type: string, value: string) => setDraft(onClearFilter(draft, type, value)),
      onClearAllFilters: (type: string) => setDraft(onClearFiltersByType(draft, type)),
    },
    /** The `onCheckedChange` of a section with checkboxes, whose values are stored in lower case. */
    toggle: (type: string) => (chosen: readonly string[], value: string) =>
      setDraft({
        activeFilters: { ...draft.activeFilters, [type]: onCheckboxChange(chosen, value.toLowerCase()) },
      }),
  };
};
