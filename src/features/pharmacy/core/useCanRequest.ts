import { useUserResourceLink } from '@core/api/resourceHooks';
import { useAppSelector } from '@core/store/hooks';

import { pharmacyResourcesErrorSelector, pharmacyResourcesLoadingSelector } from './selectors/home';

/**
 * Whether there is anything to request for a feature of the pharmacy home, and so to retry. Without the home it is
 * unknown: the request then loads the home first.
 */
export function useCanRequest(feature: string): boolean {
  const hasLink = Boolean(useUserResourceLink(feature));
  const isHomeLoading = useAppSelector(pharmacyResourcesLoadingSelector);
  const hasHomeFailed = useAppSelector(pharmacyResourcesErrorSelector);
  return hasLink || isHomeLoading || hasHomeFailed;
}
