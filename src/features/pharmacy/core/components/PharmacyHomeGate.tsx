import { useEffect, useEffectEvent, type ReactNode } from 'react';

import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { homeApiLoadingSelector } from '@core/store/userSelectors';
import { LoadingScreen } from '@ui/components/LoadingScreen';

import { isPharmacyHomeRequestedSelector } from '../selectors/home';
import { getPharmacyRxHome } from '../slice';

/**
 * The dashboard requests the pharmacy home, but not if the member leaves it during a plan switch. This waits for the
 * new plan's links and then makes that request.
 */
export function PharmacyHomeGate({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const isPlanLoading = useAppSelector(homeApiLoadingSelector);
  const isRequested = useAppSelector(isPharmacyHomeRequestedSelector);

  const requestHome = useEffectEvent(() => isRequested || dispatch(getPharmacyRxHome()));
  useEffect(() => {
    if (!isPlanLoading) requestHome();
  }, [isPlanLoading]);

  return isPlanLoading ? <LoadingScreen /> : children;
}
