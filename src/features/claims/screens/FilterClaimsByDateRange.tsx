import { useTranslation } from 'react-i18next';

import { FilterDateRangeScreen } from '@ui/filters/screens/FilterDateRangeScreen';
import type { ClaimsScreenProps } from '../routes';
import { useClaimSelection } from '../useClaimSelection';
import { useClaims } from '../useClaims';

export function FilterClaimsByDateRange({ navigation }: ClaimsScreenProps<'FilterClaimsByDateRange'>) {
  const { t } = useTranslation();
  return (
    <FilterDateRangeScreen
      {...useClaimSelection(navigation)}
      title={t('components.filterDateRangeScreen.screenHeading')}
      listItems={useClaims().claims}
      dateField="billingBeginDate"
    />
  );
}
