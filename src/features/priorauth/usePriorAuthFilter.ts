import { useAppNavigation } from '@core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import type { FilterSet } from '@ui/filters/model';
import type { SelectionProps } from '@ui/filters/screens/SelectionScreen';

import { PRIOR_AUTH_FILTER_TYPES, type RecordType } from './constants';
import {
  priorAuthorizationSelector,
  priorAuthReferralsStateSelector,
  recommendedClinicalReviewsSelector,
  referralsSelector,
} from './selectors';
import { setActiveFilters, setPendingFilters } from './slice';
import type { PriorAuthReferral } from './types';

const recordSelectors = {
  PREAUTHORIZATION: priorAuthorizationSelector,
  REFERRAL: referralsSelector,
  RECOMMENDED_CLINICAL_REVIEWS: recommendedClinicalReviewsSelector,
};

const noRecords: PriorAuthReferral[] = [];

/** The unfiltered records of one type, and that type's filters. */
export function usePriorAuthFilter(recordType: RecordType) {
  const dispatch = useAppDispatch();
  const filterType = PRIOR_AUTH_FILTER_TYPES[recordType];
  return {
    ...useAppSelector((state) => priorAuthReferralsStateSelector(state)[filterType]),
    records: useAppSelector(recordSelectors[recordType]) ?? noRecords,
    setActive: (filters: FilterSet) => dispatch(setActiveFilters({ ...filters, filterType })),
    clearActive: () => dispatch(setActiveFilters({ filterType })),
    setPending: (filters: FilterSet) => dispatch(setPendingFilters({ ...filters, filterType })),
  };
}

/** Connects a selection screen to the record type's pending filters. */
export function useFilterSelection(recordType: RecordType) {
  const navigation = useAppNavigation();
  const { records, pendingFilters, setPending } = usePriorAuthFilter(recordType);
  const close = () => navigation.goBack();
  const selection: SelectionProps = {
    pendingFilters,
    onSetPendingFilters: setPending,
    onApply: close,
    onCancel: close,
  };
  return { records, selection };
}
