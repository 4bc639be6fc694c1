import { regionSiteUrl } from '@core/config/region';
import { useAppNavigation, type AppRoutes } from '@core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { userPlanStateSelector } from '@core/store/userSelectors';

import { getHomeDeliveryOrderForm } from '../../core/slice';

/** The mail-order form, a PDF on the public site of the plan's region. */
export function useOrderForm() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const site = regionSiteUrl(useAppSelector(userPlanStateSelector));

  const download = () => {
    dispatch(getHomeDeliveryOrderForm(`${site}/docs/forms/rx-drugs/all-states/rx-mail-order-form.pdf`));
  };
  const open = (params?: AppRoutes['HomeDeliveryOrderForm']) => {
    download();
    navigation.navigate('HomeDeliveryOrderForm', params);
  };
  return { download, open };
}
