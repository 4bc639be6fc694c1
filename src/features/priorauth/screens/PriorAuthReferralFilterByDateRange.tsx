import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { getMinimumFromDateRange } from '@ui/filters/dateRanges';
import { FilterDateRangeScreen } from '@ui/filters/screens/FilterDateRangeScreen';

import { useFilterSelection } from '../usePriorAuthFilter';

export function PriorAuthReferralFilterByDateRange({
  route,
}: ScreenProps<'PriorAuthReferralFilterByDateRange'>) {
  const { t } = useTranslation();
  const { records, selection } = useFilterSelection(route.params.authorizationType);
  return (
    <FilterDateRangeScreen
      {...selection}
      title={t('components.filterDateRangeScreen.screenHeading')}
      minimumFromDate={useMemo(
        () => getMinimumFromDateRange(records, 'serviceRequestedBeginDate'),
        [records],
      )}
    />
  );
}
