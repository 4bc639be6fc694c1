import { select, type SelectEffect } from 'redux-saga/effects';

import { holdsResources, type ResourceLink } from '@core/store/resourceLink';
import { userResourcesSelector } from '@core/store/userSelectors';

/** For workflows: a resource without a link counts as absent. */
export function* getUserResource(
  feature: string,
): Generator<SelectEffect, ResourceLink | null, ReturnType<typeof userResourcesSelector>> {
  const resources = yield select(userResourcesSelector);
  const resource = resources.find((candidate) => candidate.feature === feature);
  return resource?.link ? resource : null;
}

/** For workflows that need several links at once. */
export function* userHasResources(
  names: string | readonly string[],
): Generator<SelectEffect, boolean, ReturnType<typeof userResourcesSelector>> {
  return holdsResources(yield select(userResourcesSelector), names);
}
