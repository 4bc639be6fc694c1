import type { ScreenProps } from '@core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import type { SelectionProps } from '@ui/filters/screens/SelectionScreen';

import { CLAIMS_ROUTE_NAMES } from './routes';
import { pendingFiltersSelector } from './selectors';
import { setPendingFilters } from './slice';

type Navigation = ScreenProps<'FiltersClaims'>['navigation'];

/** Connects a shared filter selection screen to the claim filters. */
export function useClaimFilterSelection(navigation: Pick<Navigation, 'popTo'>): SelectionProps {
  const dispatch = useAppDispatch();
  const pendingFilters = useAppSelector(pendingFiltersSelector);
  const returnToOverview = () => navigation.popTo(CLAIMS_ROUTE_NAMES.FILTERS_CLAIMS);
  return {
    pendingFilters,
    onSetPendingFilters: (filters) => dispatch(setPendingFilters(filters)),
    onApply: returnToOverview,
    onCancel: returnToOverview,
  };
}
