import { useAppDispatch, useAppSelector } from '@core/store/hooks';

import type { SelectionProps } from '@ui/filters/screens/SelectionScreen';
import { CLAIMS_ROUTE_NAMES, type ClaimsScreenProps } from './routes';
import { pendingFiltersSelector } from './selectors';
import { setPendingFilters } from './slice';

type Navigation = ClaimsScreenProps<'FiltersClaims'>['navigation'];

/** Ties a selection screen of the filter kit to the claims. */
export function useClaimSelection(navigation: Pick<Navigation, 'popTo'>): SelectionProps {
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
