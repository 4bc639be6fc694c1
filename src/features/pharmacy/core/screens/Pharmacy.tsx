import { useTranslation } from 'react-i18next';

import { useAppDispatch } from '@core/store/hooks';
import { BaseScreen } from '@ui/components/BaseScreen';

import { getPharmacyRxHome } from '../slice';

export function Pharmacy() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  return (
    <BaseScreen
      screenTitle={t('screens.pharmacy.title')}
      showBackButton={false}
      onRefresh={() => dispatch(getPharmacyRxHome())}
    />
  );
}
