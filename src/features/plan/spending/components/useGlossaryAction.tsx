import { useTranslation } from 'react-i18next';

import { useAppNavigation } from '@core/navigation/routes';
import type { HeaderAction } from '@ui/components/BaseScreen';
import { InfoIcon } from '@ui/icons/InfoIcon';

import { SPENDING_ROUTE_NAMES } from '../routes';

/** The title bar button that opens the spending terms. */
export function useGlossaryAction(): HeaderAction {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  return {
    element: <InfoIcon />,
    'aria-label': t('screens.spendingGlossary.title'),
    onPress: () => navigation.navigate(SPENDING_ROUTE_NAMES.GLOSSARY),
  };
}
