import { useEffect, useEffectEvent, type ReactNode } from 'react';

import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { homeApiLoadingSelector } from '@core/store/userSelectors';
import { LoadingScreen } from '@ui/components/LoadingScreen';

import { isPharmacyHomeRequestedSelector } from '../selectors/home';
import { getPharmacyRxHome } from '../slice';

/**
 * Usually the dashboard has already requested the pharmacy home. If the member left the dashboard during a plan switch,
 * this requests it as soon as the new plan's links have loaded.
 */
export function PharmacyHomeGate({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const isPlanLoading = useAppSelector(homeApiLoadingSelector);
  const isRequested = useAppSelector(isPharmacyHomeRequestedSelector);

  const requestHome = useEffectEvent(() => {
    if (!isRequested) dispatch(getPharmacyRxHome());
  });
  useEffect(() => {
    if (!isPlanLoading) requestHome();
  }, [isPlanLoading]);

  return isPlanLoading ? <LoadingScreen /> : children;
}
