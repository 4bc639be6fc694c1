import { useTranslation } from 'react-i18next';

import { useAppNavigation } from '@core/navigation/routes';
import type { HeaderAction } from '@ui/components/BaseScreen';
import { InfoIcon } from '@ui/icons/InfoIcon';

import { PCP_ROUTE_NAMES } from '../../routes';
import type { DetailsKey } from '../modes';

/** The title bar's information button. */
export function useTermsButton(key: DetailsKey): HeaderAction {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  return {
    icon: <InfoIcon />,
    width: 44,
    mr: -10,
    testID: 'provider-terms-button',
    'aria-label': t(`screens.${key}.infoSheet.title`),
    onPress: () =>
      navigation.navigate(
        key === 'pcpDetails'
          ? PCP_ROUTE_NAMES.PRIMARY_CARE_PROVIDER_TERMS
          : PCP_ROUTE_NAMES.MEDICAL_GROUP_TERMS,
      ),
  };
}
