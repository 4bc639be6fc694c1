import { useCallback, useMemo } from 'react';
import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ActiveFilterSubHeader } from '@ui/filters/components/ActiveFilterSubHeader';
import { FilterIcon } from '@ui/filters/components/FilterIcon';
import { useIsDarkMode } from '@ui/theme/ThemeProvider';

import { getMostRecentClaims } from '../claimList';
import { ClaimList } from '../components/ClaimList';
import { ClaimListSkeleton } from '../components/ClaimListSkeleton';
import { ClaimsSummaryErrorScreen } from '../components/ClaimsSummaryErrorScreen';
import { NoClaims } from '../components/NoClaims';
import { getFilteredClaims, isAFilterActive } from '../filterClaims';
import { CLAIMS_ROUTE_NAMES, type ClaimParams } from '../routes';
import { activeFiltersSelector } from '../selectors';
import { setActiveFilters, setPendingFilters } from '../slice';
import { useClaims } from '../useClaims';

/** All of the member's claims, newest first, with the active filters applied. */
export function ClaimsSummary({ navigation }: ScreenProps<'ClaimsSummary'>) {
  const { t } = useTranslation();
  const isDark = useIsDarkMode();
  const dispatch = useAppDispatch();
  const { claims, isLoading, isError, refetchClaims } = useClaims();
  const activeFilters = useAppSelector(activeFiltersSelector);
  const isFiltered = isAFilterActive({ activeFilters });
  const canFilter = claims.length > 1;

  const newestFirst = useMemo(() => getMostRecentClaims(claims), [claims]);
  const shown = useMemo(
    () => (newestFirst.length > 1 ? getFilteredClaims(newestFirst, activeFilters) : newestFirst),
    [newestFirst, activeFilters],
  );

  const openFilters = () => {
    dispatch(setPendingFilters({ activeFilters }));
    navigation.navigate(CLAIMS_ROUTE_NAMES.FILTERS_CLAIMS);
  };
  const openClaim = useCallback(
    (params: ClaimParams) => navigation.navigate(CLAIMS_ROUTE_NAMES.CLAIM_DETAIL, params),
    [navigation],
  );

  const hasList = !isError && (isLoading || shown.length > 0);
  const list = isLoading ? (
    <ClaimListSkeleton />
  ) : (
    <ClaimList claims={shown} filters={activeFilters} onOpen={openClaim} />
  );
  const message = isError ? (
    <ClaimsSummaryErrorScreen onRetry={refetchClaims} />
  ) : (
    <NoClaims claimCount={claims.length} />
  );

  return (
    <BaseScreen
      screenTitle={t('screens.claimsSummary.title')}
      disableRefresh
      embedInScrollView={!hasList}
      headerRight={{
        element: <FilterIcon isActive={isFiltered} isDarkMode={isDark} isDisabled={!canFilter} />,
        'aria-label': t('components.claimsFiltersContainer.screenHeading'),
        disabled: !canFilter,
        onPress: openFilters,
      }}
      customSubHeader={
        isFiltered && !isLoading && !isError ? (
          <ActiveFilterSubHeader
            label={t('screens.claimsSummary.activeFiltersSubHeader', {
              filteredClaimsLength: shown.length,
              claimsLength: claims.length,
            })}
            onClearPress={() => dispatch(setActiveFilters())}
          />
        ) : undefined
      }
    >
      {hasList ? list : message}
    </BaseScreen>
  );
}
