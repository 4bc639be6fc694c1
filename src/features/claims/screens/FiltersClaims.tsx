import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { FilterDateRange } from '@ui/filters/components/FilterDateRange';
import { FilterMember } from '@ui/filters/components/FilterMember';
import { FilterProvider } from '@ui/filters/components/FilterProvider';
import { FilterScreen } from '@ui/filters/components/FilterScreen';
import { hasActiveFilters } from '@ui/filters/filterSet';
import { useFilterDraft } from '@ui/filters/useFilterDraft';

import { ClaimFilterType, initialActiveFiltersState } from '../claimFilterTypes';
import { ClaimInsuranceCategoryFilter } from '../components/ClaimInsuranceCategoryFilter';
import { ClaimInsuranceStatusFilter } from '../components/ClaimInsuranceStatusFilter';
import { getClaimFilterOptions } from '../filterOptions';
import { CLAIMS_ROUTE_NAMES } from '../routes';
import { activeFiltersSelector, pendingFiltersSelector } from '../selectors';
import { setActiveFilters, setPendingFilters } from '../slice';
import { useClaims } from '../useClaims';

type SelectionRoute = 'FilterClaimsByDateRange' | 'FilterClaimsByMember' | 'FilterClaimsByProvider';

/** The claim filters overview. A filter type is shown only when it has more than one option. */
export function FiltersClaims({ navigation }: ScreenProps<'FiltersClaims'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { claims } = useClaims();
  const { members, providers, categories, statuses } = getClaimFilterOptions(claims);
  const activeFilters = useAppSelector(activeFiltersSelector);
  const { draft, setDraft, section, toggle } = useFilterDraft(useAppSelector(pendingFiltersSelector));

  const close = () => navigation.popTo(CLAIMS_ROUTE_NAMES.CLAIMS_SUMMARY);
  const apply = () => {
    dispatch(setActiveFilters(draft));
    close();
  };
  const openSelection = (route: SelectionRoute) => () => {
    dispatch(setPendingFilters(draft));
    navigation.navigate(route);
  };

  return (
    <FilterScreen
      title={t('components.claimsFiltersContainer.screenHeading')}
      // Applying an empty selection clears the active filters.
      applyBtnEnabled={hasActiveFilters(draft) || hasActiveFilters({ activeFilters })}
      onApply={apply}
      onCloseFilterScreen={close}
      onReset={() => setDraft({ activeFilters: initialActiveFiltersState })}
    >
      {claims.length > 0 && (
        <FilterDateRange
          {...section}
          editFilterLabelPress={openSelection(CLAIMS_ROUTE_NAMES.FILTER_CLAIMS_BY_DATE_RANGE)}
        />
      )}
      {members.length > 1 && (
        <FilterMember
          {...section}
          uniqueMembers={members}
          editFilterLabelPress={openSelection(CLAIMS_ROUTE_NAMES.FILTER_CLAIMS_BY_MEMBER)}
        />
      )}
      {providers.length > 1 && (
        <FilterProvider
          {...section}
          uniqueProviders={providers}
          editFilterLabelPress={openSelection(CLAIMS_ROUTE_NAMES.FILTER_CLAIMS_BY_PROVIDER)}
        />
      )}
      {categories.length > 1 && (
        <ClaimInsuranceCategoryFilter
          pendingActiveFilterUpdates={draft}
          uniqueInsuranceClaimCategories={categories}
          onCheckedChange={toggle(ClaimFilterType.INSURANCE_CLAIM_CATEGORY)}
        />
      )}
      {statuses.length > 1 && (
        <ClaimInsuranceStatusFilter
          pendingActiveFilterUpdates={draft}
          uniqueClaimStatusDescriptions={statuses}
          onCheckedChange={toggle(ClaimFilterType.CLAIM_STATUS_DESCRIPTION)}
        />
      )}
    </FilterScreen>
  );
}
