import { useEffect, useEffectEvent } from 'react';

import { useUserResourceLink } from '@core/api/resourceHooks';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { RESOURCE_NAME } from '@core/store/resourceNames';
import { homeApiLoadingSelector } from '@core/store/userSelectors';

import {
  hasListSelector,
  priorAuthReferralsErrorSelector,
  priorAuthReferralsLoadingSelector,
} from './selectors';
import { getPriorAuthReferrals } from './slice';

/** The one request that loads all three record types. The dashboard starts it, once per plan. */
export function useListRequest() {
  const dispatch = useAppDispatch();
  const priorAuthReferralsUrl = useUserResourceLink(RESOURCE_NAME.PRE_AUTH_REFERRALS);
  return {
    isLoading: useAppSelector(priorAuthReferralsLoadingSelector),
    isError: useAppSelector(priorAuthReferralsErrorSelector),
    /** Undefined if the plan has no link. */
    handleGetPriorAuths: priorAuthReferralsUrl
      ? () => void dispatch(getPriorAuthReferrals({ priorAuthReferralsUrl }))
      : undefined,
  };
}

/**
 * For the list screens. A member who changes tabs during a plan switch gets there without passing the dashboard,
 * so this waits for the new plan's link and makes the request if nobody has.
 */
export function useRequiredList() {
  const { isLoading, isError, handleGetPriorAuths } = useListRequest();
  const isPlanLoading = useAppSelector(homeApiLoadingSelector);
  const hasList = useAppSelector(hasListSelector);
  const shouldRequest = !!handleGetPriorAuths && !hasList && !isLoading && !isError && !isPlanLoading;

  const request = useEffectEvent(() => handleGetPriorAuths?.());
  useEffect(() => {
    if (shouldRequest) request();
  }, [shouldRequest]);

  return { isLoading: isLoading || isPlanLoading || shouldRequest, isError, handleGetPriorAuths };
}
