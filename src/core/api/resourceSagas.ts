import { select, type SelectEffect } from 'redux-saga/effects';

import { hasResources, type ResourceLink } from '@core/store/resources';
import { userResourcesSelector } from '@core/store/userSelectors';

/** For sagas. Unlike `useUserResource`, it finds only the member's own links. Returns null if there is none. */
export function* getUserResource(
  feature: string,
): Generator<SelectEffect, ResourceLink | null, ReturnType<typeof userResourcesSelector>> {
  const resources = yield select(userResourcesSelector);
  const resource = resources.find((candidate) => candidate.feature === feature);
  return resource?.link ? resource : null;
}

/** For sagas that need several links at once. */
export function* userHasResources(
  names: string | readonly string[],
): Generator<SelectEffect, boolean, ReturnType<typeof userResourcesSelector>> {
  return hasResources(yield select(userResourcesSelector), names);
}
