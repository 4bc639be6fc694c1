import { useState } from 'react';

import type { MemberPreferences } from './types';

/** A screen's unsaved choices: undefined until the member edits, and again when the preferences are reloaded. */
export function useDraft<Value>(preferences: MemberPreferences | null) {
  const [draft, setDraft] = useState<{ basedOn: MemberPreferences | null; value: Value }>();
  const edit = (value: Value) => setDraft({ basedOn: preferences, value });
  return [draft?.basedOn === preferences ? draft.value : undefined, edit] as const;
}
