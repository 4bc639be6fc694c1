import { useAppSelector } from '../store/hooks';
import { hasResources } from '../store/resourceLink';
import { userResourcesSelector } from '../store/userSelectors';

/** Whether the member may use a feature that needs all of the named links. */
export const useUserHasResources = (names: string | readonly string[]): boolean =>
  hasResources(useAppSelector(userResourcesSelector), names);
