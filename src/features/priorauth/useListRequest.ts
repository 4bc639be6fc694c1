import { useUserResourceLink } from '@core/api/resourceLinks';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { RESOURCE_NAME } from '@core/store/resourceNames';

import { priorAuthReferralsErrorSelector, priorAuthReferralsLoadingSelector } from './selectors';
import { getPriorAuthReferrals } from './slice';

/** The one request that loads all three record types. The dashboard starts it, once per plan. */
export function useListRequest() {
  const dispatch = useAppDispatch();
  const priorAuthReferralsUrl = useUserResourceLink(RESOURCE_NAME.PRE_AUTH_REFERRALS);
  return {
    isLoading: useAppSelector(priorAuthReferralsLoadingSelector),
    isError: useAppSelector(priorAuthReferralsErrorSelector),
    handleGetPriorAuths: () => {
      if (priorAuthReferralsUrl) dispatch(getPriorAuthReferrals({ priorAuthReferralsUrl }));
    },
  };
}
