/*
 * Follows the order form download through the store and offers to run it again with the download
 * function of useOrderForm. It doesn't start a download when it mounts. If the route says it was
 * opened from the pharmacy search, back goes to that screen in pharmacy mode on the home delivery
 * tab, with reset set to false and the new params merged into the existing ones.
 */
import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { useAppSelector } from '@core/store/hooks';
import { DownloadScreen } from '@ui/components/DownloadScreen';
import { useScreenBack } from '@ui/navigation/useScreenBack';

import { PHARMACY_LIST_TAB, PHARMACY_SEARCH_MODE } from '../../core/constants';
import { homeDeliveryOrderFormStateSelector } from '../../core/selectors/home';
import { useOrderForm } from '../homeDelivery/useOrderForm';

/** The download of the mail-order form, which the previous screen has started. */
export function HomeDeliveryOrderForm({ navigation, route }: ScreenProps<'HomeDeliveryOrderForm'>) {
  const { t } = useTranslation();
  const { download } = useOrderForm();
  // The state lives in the store, so progress, a finished file path or an error from a download
  // begun elsewhere shows up here at once.
  const { filePath, loading, error } = useAppSelector(homeDeliveryOrderFormStateSelector);

  // The search screen drops its results when it comes back with its original params.
  useScreenBack(route.params?.isPharmacySearch ?? false, () =>
    navigation.navigate(
      'DrugPharmacySearch',
      {
        reset: false,
        searchMode: PHARMACY_SEARCH_MODE.PHARMACY,
        pharmacyListTab: PHARMACY_LIST_TAB.HOME_DELIVERY,
      },
      { merge: true },
    ),
  );

  return (
    <DownloadScreen
      testID="order-form"
      title={t('screens.homeDeliveryOrderForm.title')}
      path={filePath}
      isLoading={loading}
      isError={error}
      successMessage={t('screens.homeDeliveryOrderForm.downloadSuccessful')}
      error={{
        heading: t('screens.homeDeliveryOrderForm.error.heading'),
        text: t('screens.homeDeliveryOrderForm.error.text'),
      }}
      onReload={download}
    />
  );
}
