import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { FilterDateRangeScreen } from '@ui/filters/screens/FilterDateRangeScreen';

import { getClaimsMinimumFromDateRange } from '../filterOptions';
import { useClaimFilterSelection } from '../useClaimFilterSelection';
import { useClaims } from '../useClaims';

export function FilterClaimsByDateRange({ navigation }: ScreenProps<'FilterClaimsByDateRange'>) {
  const { t } = useTranslation();
  const { claims } = useClaims();
  return (
    <FilterDateRangeScreen
      {...useClaimFilterSelection(navigation)}
      title={t('components.filterDateRangeScreen.screenHeading')}
      minimumFromDate={useMemo(() => getClaimsMinimumFromDateRange(claims), [claims])}
    />
  );
}
