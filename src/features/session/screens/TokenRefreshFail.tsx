import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { ROOT_ROUTE_NAMES } from '@core/navigation/routeNames';
import { useAppNavigation } from '@core/navigation/routes';
import { useAppDispatch } from '@core/store/hooks';
import { setRefreshTokenFailed } from '@core/store/userSlice';
import { BaseScreen } from '@ui/components/BaseScreen';
import { Button } from '@ui/components/Button';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { Column } from '@ui/primitives/Box';

import { useLogout } from '../useLogout';

export function TokenRefreshFail() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { logUserOut } = useLogout();

  useEffect(() => {
    // Reset the flag so that a later failure navigates here again.
    dispatch(setRefreshTokenFailed({ tokenRefreshFailed: false }));
  }, [dispatch]);

  const returnToLogin = () => {
    void logUserOut();
    navigation.navigate(ROOT_ROUTE_NAMES.LOGIN);
  };

  return (
    <BaseScreen hideHeader disableRefresh>
      <Column flex={1} justifyContent="space-between" p={20} testID="token-refresh-fail-container">
        <ErrorScreen
          headingLevel={1}
          heading={t('screens.tokenRefreshFail.errorTitle')}
          text={t('screens.tokenRefreshFail.errorDescription')}
        />
        <Button buttonText={t('screens.tokenRefreshFail.buttonText')} onPress={returnToLogin} />
      </Column>
    </BaseScreen>
  );
}
