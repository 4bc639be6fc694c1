import type { ApiRequest } from '@core/api/httpClient';
import { createGlobalApiStore } from '@core/api/requestStore';
import { postThrough, type SaveResult } from '@core/api/saveResult';
import { createPlanGuard } from '@core/session/generations';
import { registerMemberData } from '@core/session/memberData';

import { normalizePreferences } from './normalizePreferences';
import type { MemberPreferences } from './types';

export const usePreferencesGetStore = createGlobalApiStore<MemberPreferences>(({ data }) =>
  normalizePreferences(data),
);

/** Write with `writePreferences`: the store itself drops a call while another is in flight. */
export const usePreferencesPostStore = createGlobalApiStore();

let lastWrite: Promise<unknown> = Promise.resolve();
let queuedRead: (() => void) | undefined;

registerMemberData(() => {
  lastWrite = Promise.resolve();
  queuedRead = undefined;
});

/** Writes run one after the other, and each resolves to its own result. */
export function writePreferences(request: ApiRequest): Promise<SaveResult> {
  const stillSamePlan = createPlanGuard();
  const write = lastWrite.then<SaveResult>(() =>
    stillSamePlan() ? postThrough(usePreferencesPostStore.getState(), request) : { status: 'stale' },
  );
  lastWrite = write;
  return write;
}

/** A read that is in flight may predate the last write, so another one follows it. */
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
