import type { ApiRequest } from '@core/api/httpClient';
import type { ApiStoreError, ApiStoreState } from '@core/api/requestStore';
import { createPlanGuard } from '@core/session/generations';

/** "stale": the member signed out or switched plans meanwhile, so there is nothing to report. */
export type SaveResult = { status: 'saved' | 'stale' } | { status: 'failed'; error: ApiStoreError };

/** Sends a POST through an idle request store. The response body is ignored: an empty one is a success too. */
export async function postThrough(
  store: { getState: () => ApiStoreState },
  request: ApiRequest,
): Promise<SaveResult> {
  const stillSamePlan = createPlanGuard();
  await store.getState().callApi({ ...request, method: 'POST' });
  if (!stillSamePlan()) return { status: 'stale' };
  const { error } = store.getState();
  return error ? { status: 'failed', error } : { status: 'saved' };
}
