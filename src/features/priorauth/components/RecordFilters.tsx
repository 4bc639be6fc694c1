import { useTranslation } from 'react-i18next';

import { useAppNavigation } from '@core/navigation/routes';
import { FilterDateRange } from '@ui/filters/components/FilterDateRange';
import { FilterMember } from '@ui/filters/components/FilterMember';
import { FilterProvider } from '@ui/filters/components/FilterProvider';
import { FilterScreen } from '@ui/filters/components/FilterScreen';
import { FilterStatus } from '@ui/filters/components/FilterStatus';
import { hasActiveFilters } from '@ui/filters/filterSet';
import { FILTER_TYPE } from '@ui/filters/model';
import { useFilterDraft } from '@ui/filters/useFilterDraft';

import type { RecordType } from '../constants';
import { extractUniqueMembers, extractUniqueProviders, extractUniqueStatuses } from '../filters';
import { PRIOR_AUTH_REFERRALS_ROUTE_NAMES as ROUTES } from '../routes';
import { usePriorAuthFilter } from '../usePriorAuthFilter';

import { useFilterTitle } from './useFilterTitle';

/** The filter overview of one record type. A section is shown only when it has more than one option. */
export function RecordFilters({ recordType }: { recordType: RecordType }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const title = useFilterTitle(recordType);
  const { records, activeFilters, pendingFilters, setActive, clearActive, setPending } =
    usePriorAuthFilter(recordType);
  const { draft, section, toggle } = useFilterDraft(pendingFilters);

  const isReferral = recordType === 'REFERRAL';
  const id = isReferral ? 'referral-filter' : 'prior-auth-filter';
  const members = extractUniqueMembers(records);
  const providers = extractUniqueProviders(records);
  const statuses = isReferral ? [] : extractUniqueStatuses(records);

  const closeAfter = (change: () => void) => () => {
    change();
    navigation.goBack();
  };
  const openSelection = (open: () => void) => () => {
    setPending(draft);
    open();
  };

  const params = { authorizationType: recordType };
  const providerSection = isReferral
    ? {
        providerLabel: t('screens.referralFilters.referredTo'),
        selectProviderLabel: t('screens.referralFilters.selectReferredToLabel'),
        testID: `${id}-referred-to`,
      }
    : {
        providerLabel: t('screens.priorAuthFilters.providerLabel'),
        selectProviderLabel: t('screens.priorAuthFilters.selectProviderLabel'),
        testID: `${id}-provider`,
      };

  return (
    <FilterScreen
      title={title}
      // Applying an empty selection clears the active filters.
      applyBtnEnabled={hasActiveFilters(draft) || hasActiveFilters({ activeFilters })}
      onApply={closeAfter(() => setActive(draft))}
      onReset={closeAfter(clearActive)}
      onCloseFilterScreen={() => navigation.goBack()}
    >
      {(isReferral || records.length > 1) && (
        <FilterDateRange
          {...section}
          editFilterLabelPress={openSelection(() => navigation.navigate(ROUTES.FILTER_BY_DATE_RANGE, params))}
          testID={`${id}-date-range`}
        />
      )}
      {members.length > 1 && (
        <FilterMember
          {...section}
          uniqueMembers={members}
          editFilterLabelPress={openSelection(() => navigation.navigate(ROUTES.FILTER_BY_MEMBER, params))}
          testID={`${id}-member`}
        />
      )}
      {providers.length > 1 && (
        <FilterProvider
          {...section}
          {...providerSection}
          uniqueProviders={providers}
          editFilterLabelPress={openSelection(() =>
            navigation.navigate(ROUTES.FILTER_BY_PROVIDER, {
              ...params,
              referralType: isReferral ? 'referredTo' : undefined,
            }),
          )}
        />
      )}
      {statuses.length > 1 && (
        <FilterStatus
          pendingActiveFilterUpdates={draft}
          uniqueStatuses={statuses}
          onCheckedChange={toggle(FILTER_TYPE.STATUS)}
          testID={`${id}-status`}
        />
      )}
    </FilterScreen>
  );
}
