import { baseResourcesSelector } from '@core/store/baseSelectors';
import type { CoreState } from '@core/store/coreState';
import { useAppSelector } from '@core/store/hooks';
import { pharmacyResourcesSelector } from '@core/store/pharmacySelectors';
import { hasResources, type ResourceLink } from '@core/store/resources';
import { userResourcesSelector } from '@core/store/userSelectors';

const findResource = (state: CoreState, feature: string): ResourceLink | undefined => {
  for (const list of [baseResourcesSelector, userResourcesSelector, pharmacyResourcesSelector]) {
    const found = list(state).find((resource) => resource.feature === feature);
    if (found) return found;
  }
};

/** Searches the base links, the member's own and those of the pharmacy, in this order. */
export const useUserResource = (feature: string): ResourceLink | undefined =>
  useAppSelector((state) => findResource(state, feature));

export const useUserResourceLink = (feature: string): string | null => useUserResource(feature)?.link ?? null;

/** A feature is permitted if its link is present. */
export const useFeaturePermission = (feature: string): boolean => !!useUserResource(feature);

/** Whether the member's own links include all of the named ones. */
export const useUserHasResources = (names: string | readonly string[]): boolean =>
  hasResources(useAppSelector(userResourcesSelector), names);
