import type { ApiRequest } from '@core/api/httpClient';
import { createRecentSaves } from '@core/api/recentSaves';
import { createGlobalApiStore } from '@core/api/requestStore';
import { postThrough, type SaveResult } from '@core/api/saveResult';
import { createPlanGuard } from '@core/session/generations';
import { registerMemberData } from '@core/session/memberData';

import { normalizePreferences } from './normalizePreferences';
import type { MemberPreferences, PreferencesUpdate, PreferredContactInfo } from './types';

interface PreferencesRequest extends ApiRequest {
  data: PreferencesUpdate;
}

const saves = createRecentSaves<MemberPreferences>();

export const usePreferencesGetStore = createGlobalApiStore<MemberPreferences>(({ data }) =>
  saves.applyTo(normalizePreferences(data)),
);

/** Write with `writePreferences`, which keeps the writes in order. */
export const usePreferencesPostStore = createGlobalApiStore();

let lastWrite: Promise<unknown> = Promise.resolve();
let queuedRead: (() => void) | undefined;

registerMemberData(() => {
  lastWrite = Promise.resolve();
  queuedRead = undefined;
});

/** Shows what the server has confirmed. Reading it back could return the old values. */
export function showSavedPreferences(fields: PreferredContactInfo): void {
  const change = ({ preferredContactInfo }: MemberPreferences): MemberPreferences => ({
    preferredContactInfo: { ...preferredContactInfo, ...fields },
  });
  saves.add(change);
  const { data } = usePreferencesGetStore.getState();
  // After a failed read, this makes the open screen read again.
  usePreferencesGetStore.setState({ data: data && change(data), error: null });
}

/** False once a save is a minute old: then it is read back, since the server may not have taken over all of it. */
export const hasCurrentPreferences = (): boolean =>
  usePreferencesGetStore.getState().data !== null && !saves.hasExpired();

/** Writes run one after the other, so that an earlier choice can't overwrite a later one on the server. */
export function writePreferences(request: PreferencesRequest): Promise<SaveResult> {
  const stillSamePlan = createPlanGuard();
  const write = lastWrite.then<SaveResult>(async () => {
    if (!stillSamePlan()) return { status: 'stale' };
    const result = await postThrough(usePreferencesPostStore.getState(), request);
    if (result.status === 'saved') showSavedPreferences(request.data);
    return result;
  });
  lastWrite = write;
  return write;
}

/** The read in flight may have started before the last write, so another one follows it. */
export function rereadPreferences(url?: string): void {
  const { loading, callApi } = usePreferencesGetStore.getState();
  const stillSamePlan = createPlanGuard();
  const read = () => {
    if (stillSamePlan()) void callApi({ url });
  };
  if (loading) queuedRead = read;
  else read();
}

usePreferencesGetStore.subscribe(({ loading }) => {
  if (loading) return;
  const read = queuedRead;
  queuedRead = undefined;
  read?.();
});
