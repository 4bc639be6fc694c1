import { createPlanGuard } from '@core/session/generations';

import type { ApiRequest } from './httpClient';
import type { ApiStoreError, ApiStoreState } from './requestStore';

/** "stale": the member signed out or switched plans meanwhile, so there is nothing to report. */
export type SaveResult = { status: 'saved' | 'stale' } | { status: 'failed'; error: ApiStoreError };

/** Sends a POST through a request store. The response body is ignored: an empty one is a success too. */
export async function postThrough(
  { callApi }: Pick<ApiStoreState, 'callApi'>,
  request: ApiRequest,
): Promise<SaveResult> {
  const stillSamePlan = createPlanGuard();
  const { error } = await callApi({ ...request, method: 'POST' });
  if (!stillSamePlan()) return { status: 'stale' };
  return error ? { status: 'failed', error } : { status: 'saved' };
}
