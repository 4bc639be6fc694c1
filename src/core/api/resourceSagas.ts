import { select, type SelectEffect } from 'redux-saga/effects';

import { hasResources, type ResourceLink } from '@core/store/resources';
import { userResourcesSelector } from '@core/store/userSelectors';

/** For sagas. Returns null if the resource has no link. */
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
