import { useEffectEvent, useLayoutEffect } from 'react';

import { useAppDispatch, useAppSelector } from '@core/store/hooks';

import {
  priorAuthReferralDetailsErrorSelector,
  priorAuthReferralDetailsLoadingSelector,
  priorAuthReferralDetailsSelector,
  priorAuthReferralDetailsUrlSelector,
} from './selectors';
import { getPriorAuthReferralDetails } from './slice';

/** The detail at `url`. The store keeps the last one, which is reused for its own URL until the list is refreshed. */
export function usePriorAuthReferralDetails(url: string) {
  const dispatch = useAppDispatch();
  const isCurrent = useAppSelector(priorAuthReferralDetailsUrlSelector) === url;
  const stored = useAppSelector(priorAuthReferralDetailsSelector);
  const details = isCurrent ? stored : null;
  const detailsLoading = useAppSelector(priorAuthReferralDetailsLoadingSelector) || !isCurrent;
  const detailsError = useAppSelector(priorAuthReferralDetailsErrorSelector) && isCurrent;
  const handleGetPriorAuthReferralDetails = () => void dispatch(getPriorAuthReferralDetails({ url }));

  // Once per URL, so a failure doesn't loop; before paint, so an earlier failure doesn't flash.
  const loadIfMissing = useEffectEvent(() => {
    if (!details) handleGetPriorAuthReferralDetails();
  });
  useLayoutEffect(() => loadIfMissing(), [url]);

  return { details, detailsLoading, detailsError, handleGetPriorAuthReferralDetails };
}
