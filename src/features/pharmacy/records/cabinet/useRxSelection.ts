import { useState } from 'react';

import { useAppNavigation } from '@core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import type { SelectionProps } from '@ui/filters/screens/SelectionScreen';

import { prescriptionPendingFiltersSelector } from '../../core/selectors/prescriptions';
import { setPendingRxFilters } from '../../core/slice';
import { PHARMACY_ROUTE_NAMES } from '../../routes';

/** Props for a selection screen that edits a local copy and writes the pending filters only on "Apply". */
export function useRxSelection(type: string): SelectionProps {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [filters, setFilters] = useState(useAppSelector(prescriptionPendingFiltersSelector));
  const close = () => navigation.navigate(PHARMACY_ROUTE_NAMES.PRESCRIPTION_FILTERS);
  return {
    pendingFilters: filters,
    onSetPendingFilters: ({ activeFilters }) => setFilters(activeFilters),
    canApply: !!filters[type]?.length,
    onApply: () => {
      dispatch(setPendingRxFilters({ activeFilters: filters }));
      close();
    },
    onCancel: close,
  };
}
