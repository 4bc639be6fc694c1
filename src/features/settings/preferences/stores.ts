import type { ApiRequest } from '@core/api/httpClient';
import { createGlobalApiStore } from '@core/api/requestStore';
import { postThrough, type SaveResult } from '@core/api/saveResult';
import { createPlanGuard } from '@core/session/generations';
import { registerMemberData } from '@core/session/memberData';

import { normalizePreferences } from './normalizePreferences';
import type { MemberPreferences, PreferredContactInfo } from './types';

export const usePreferencesGetStore = createGlobalApiStore<MemberPreferences>(({ data }) =>
  normalizePreferences(data),
);

/** Write with `writePreferences`, which keeps the writes in order. */
export const usePreferencesPostStore = createGlobalApiStore();

let lastWrite: Promise<unknown> = Promise.resolve();
let queuedRead: (() => void) | undefined;

registerMemberData(() => {
  lastWrite = Promise.resolve();
  queuedRead = undefined;
});

/** Shows what the server has confirmed. A read right after the write may still return the old record. */
export function showSavedPreferences(saved: PreferredContactInfo, url?: string): void {
  const { data } = usePreferencesGetStore.getState();
  if (!data) return rereadPreferences(url);
  const preferredContactInfo = { ...data.preferredContactInfo, ...saved };
  usePreferencesGetStore.setState({ data: { preferredContactInfo, savedAt: Date.now() } });
}

/** Writes run one after the other, so that an earlier choice can't overwrite a later one on the server. */
export function writePreferences(request: ApiRequest): Promise<SaveResult> {
  const stillSamePlan = createPlanGuard();
  const write = lastWrite.then<SaveResult>(async () => {
    if (!stillSamePlan()) return { status: 'stale' };
    const result = await postThrough(usePreferencesPostStore.getState(), request);
    if (result.status === 'saved') showSavedPreferences(request.data, request.url);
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
