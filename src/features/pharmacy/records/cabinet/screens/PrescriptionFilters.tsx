import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import type { ScreenProps } from '@core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { Filter } from '@ui/filters/components/Filter';
import { FilterMember } from '@ui/filters/components/FilterMember';
import { FilterScreen } from '@ui/filters/components/FilterScreen';
import { FilterStatus } from '@ui/filters/components/FilterStatus';
import { RadioGroupItemWithLabel } from '@ui/filters/components/RadioGroupItemWithLabel';
import { getHasFilterDiff, mergeFilters, onCheckboxChange } from '@ui/filters/filterSet';
import { type ActiveFilters, FILTER_TYPE } from '@ui/filters/model';

import { SORT_FILTER } from '../../../core/constants';
import {
  prescriptionActiveFiltersSelector,
  prescriptionPendingFiltersSelector,
  uniqueRxMembersSelector,
  uniqueRxPrescribersSelector,
  uniqueRxStatusesSelector,
} from '../../../core/selectors/prescriptions';
import { setActiveRxFilters, setPendingRxFilters } from '../../../core/slice';
import { initialState } from '../../../core/state';
import { PHARMACY_ROUTE_NAMES } from '../../../routes';

/** Sorts and filters the medicine cabinet. Nothing takes effect before "Apply". */
export function PrescriptionFilters({ navigation }: ScreenProps<'PrescriptionFilters'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const active = useAppSelector(prescriptionActiveFiltersSelector);
  const pending = useAppSelector(prescriptionPendingFiltersSelector);
  const members = useAppSelector(uniqueRxMembersSelector);
  const prescribers = useAppSelector(uniqueRxPrescribersSelector);
  const statuses = useAppSelector(uniqueRxStatusesSelector);

  const [draft, setDraft] = useState(() => mergeFilters(active, pending));
  // The member and prescriber screens hand their selection back through the pending filters.
  const shown: ActiveFilters = {
    ...initialState.prescriptionFilters.pendingFilters,
    ...mergeFilters(draft, { member: pending.member, prescriber: pending.prescriber }),
  };

  const setPending = (activeFilters: ActiveFilters) => {
    setDraft(activeFilters);
    dispatch(setPendingRxFilters({ activeFilters }));
  };
  const selectionProps = (route: 'FilterRxByMember' | 'FilterRxByPrescriber') => ({
    pendingActiveFilterUpdates: { activeFilters: shown },
    editFilterLabelPress: () => {
      setPending(shown);
      navigation.navigate(route);
    },
    onClearFilter: (type: string, id: string) =>
      setPending({ ...shown, [type]: onCheckboxChange(shown[type], id) }),
    onClearAllFilters: (type: string) => setPending({ ...shown, [type]: [] }),
  });
  const close = () => navigation.navigate(PHARMACY_ROUTE_NAMES.PHARMACY_RX);

  return (
    <FilterScreen
      title={t('components.prescriptionFilters.screenHeader')}
      applyBtnEnabled={getHasFilterDiff(active, shown)}
      onApply={() => {
        dispatch(setActiveRxFilters({ activeFilters: shown }));
        setDraft(shown);
        dispatch(setPendingRxFilters());
        close();
      }}
      onReset={() => {
        dispatch(setPendingRxFilters());
        setDraft(initialState.prescriptionFilters.activeFilters);
      }}
      onCloseFilterScreen={close}
    >
      <Filter label={t('components.filterSort.filterLabel')} withBottomBorder testID="rxSortFilter">
        <View role="radiogroup" aria-label={t('components.filterSort.filterLabel')}>
          {Object.values(SORT_FILTER).map((order) => (
            <RadioGroupItemWithLabel
              key={order}
              value={order}
              label={t(`components.filterSort.${order}`)}
              selected={shown.sort?.[0] === order}
              onSelect={() => setDraft({ ...shown, sort: [order] })}
            />
          ))}
        </View>
      </Filter>
      {members.length > 1 && (
        <FilterMember
          {...selectionProps(PHARMACY_ROUTE_NAMES.FILTER_RX_BY_MEMBER)}
          testID="prescriptions-filter-member"
          uniqueMembers={members}
        />
      )}
      {prescribers.length > 1 && (
        <FilterMember
          {...selectionProps(PHARMACY_ROUTE_NAMES.FILTER_RX_BY_PRESCRIBER)}
          testID="prescriptions-filter-prescriber"
          filterType={FILTER_TYPE.PRESCRIBER}
          filterLabel={t('components.filterPrescriber.filterLabel')}
          editFilterLabel={t('components.filterPrescriber.editFilterLabel')}
          allMembersCheckboxLabel={t('components.filterPrescriber.allPrescribersCheckboxLabel')}
          uniqueMembers={prescribers}
        />
      )}
      {statuses.length > 1 && (
        <FilterStatus
          testID="prescriptions-filter-status"
          filterLabel={t('components.rxStatusFilter.filterLabel')}
          uniqueStatuses={statuses}
          pendingActiveFilterUpdates={{ activeFilters: shown }}
          onCheckedChange={(chosen, status) =>
            setDraft({ ...shown, status: onCheckboxChange(chosen, status.toLowerCase()) })
          }
        />
      )}
    </FilterScreen>
  );
}
