import { useUserResourceLink } from '@core/api/resourceHooks';
import { useAppSelector } from '@core/store/hooks';

import { pharmacyResourcesErrorSelector, pharmacyResourcesLoadingSelector } from './selectors/home';

/**
 * Whether to offer "Try Again" for a feature of the pharmacy home. The feature needs a link, unless the home is still
 * loading or has failed: then the request loads the home first.
 */
export function useCanRequest(feature: string): boolean {
  const hasLink = Boolean(useUserResourceLink(feature));
  const isHomeLoading = useAppSelector(pharmacyResourcesLoadingSelector);
  const hasHomeFailed = useAppSelector(pharmacyResourcesErrorSelector);
  return hasLink || isHomeLoading || hasHomeFailed;
}
