import { Platform } from 'react-native';

import { trackDownloadEvent } from '@core/analytics/analytics';
import { regionSiteUrl } from '@core/config/region';
import { useAppNavigation, type AppRoutes } from '@core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { userPlanStateSelector } from '@core/store/userSelectors';
import { openWebPage } from '@core/utils/deviceLinks';

import { getHomeDeliveryOrderForm } from '../../core/slice';

/** The mail-order form, a PDF on the public site of the plan's region. */
export function useOrderForm() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const site = regionSiteUrl(useAppSelector(userPlanStateSelector));
  const url = `${site}/docs/forms/rx-drugs/all-states/rx-mail-order-form.pdf`;

  const download = () => {
    dispatch(getHomeDeliveryOrderForm(url));
  };
  const open = (params?: AppRoutes['HomeDeliveryOrderForm']) => {
    // The site doesn't allow cross-origin requests, so a page can open the file but not download it.
    if (Platform.OS === 'web') {
      trackDownloadEvent('home-delivery-order-form', 'pdf');
      return void openWebPage(url);
    }
    download();
    navigation.navigate('HomeDeliveryOrderForm', params);
  };
  return { download, open };
}
