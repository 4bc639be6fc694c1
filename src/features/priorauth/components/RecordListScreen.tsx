import { type ReactNode, useMemo } from 'react';
import { useTranslation } from 'react-i18next';

import { FEATURE_FLAGS, useFeatureFlag } from '@core/analytics/featureFlags';
import { useAppNavigation } from '@core/navigation/routes';
import type { priorAuthTexts } from '@resources/translations/screens/priorAuth';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LoadingScreen } from '@ui/components/LoadingScreen';
import { ActiveFilterSubHeader } from '@ui/filters/components/ActiveFilterSubHeader';
import { FilterIcon } from '@ui/filters/components/FilterIcon';
import { hasActiveFilters } from '@ui/filters/filterSet';
import { ClaimsEmptyPicture } from '@ui/pictures/ClaimsEmptyPicture';
import { Separator } from '@ui/primitives/Separator';
import { useIsDarkMode } from '@ui/theme/ThemeProvider';

import type { RecordType } from '../constants';
import { getFilteredPriorAuthsAndReferrals } from '../filters';
import { type DetailsParams, PRIOR_AUTH_REFERRALS_ROUTE_NAMES as ROUTES } from '../routes';
import { useRequiredList } from '../useListRequest';
import { usePriorAuthFilter } from '../usePriorAuthFilter';

import { RecordList } from './RecordList';
import { useFilterTitle } from './useFilterTitle';

interface RecordListScreenProps {
  recordType: RecordType;
  /** Shown under the title bar once the list has loaded. */
  typeSwitch?: ReactNode;
  /** Must be stable, or every card re-renders. */
  onOpen: (params: DetailsParams) => void;
}

/** `id` prefixes the test IDs of the list and its filter button, `stateId` those of loading and error. */
const testIds = {
  PREAUTHORIZATION: { id: 'prior-auth', stateId: 'prior-auth-referral' },
  REFERRAL: { id: 'referral', stateId: 'prior-auth-referral' },
  RECOMMENDED_CLINICAL_REVIEWS: { id: 'recommended-clinical-review', stateId: 'recommended-clinical-review' },
};

type TextKey = keyof typeof priorAuthTexts.recommendedClinicalReviews;

/** The filterable list of one record type. */
export function RecordListScreen({ recordType, typeSwitch, onOpen }: RecordListScreenProps) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const isDark = useIsDarkMode();
  const isTrackerOn = useFeatureFlag(FEATURE_FLAGS.CLAIM_STATUS_TRACKER);
  const filterTitle = useFilterTitle(recordType);
  const { isLoading, isError, handleGetPriorAuths } = useRequiredList();
  const { records, activeFilters, clearActive, setPending } = usePriorAuthFilter(recordType);
  const { id, stateId } = testIds[recordType];

  // A single record is never filtered: the filter button is disabled then.
  const shown = useMemo(
    () => (records.length > 1 ? getFilteredPriorAuthsAndReferrals(records, activeFilters) : records),
    [records, activeFilters],
  );
  const isLoaded = !isLoading && !isError;
  const isFiltered = hasActiveFilters({ activeFilters });
  const canFilter = isLoaded && records.length > 1;

  const counts = { filteredResultsLength: shown.length, totalResultsLength: records.length };
  const context = recordType === 'REFERRAL' ? 'referral' : undefined;
  const text = (key: TextKey) =>
    recordType === 'RECOMMENDED_CLINICAL_REVIEWS'
      ? t(`screens.recommendedClinicalReviews.${key}`, counts)
      : t(`screens.priorAuthReferral.${key}`, { ...counts, context });

  const openFilters = () => {
    setPending({ activeFilters });
    if (recordType === 'REFERRAL') navigation.navigate(ROUTES.REFERRAL_FILTERS);
    else navigation.navigate(ROUTES.PRIOR_AUTH_FILTERS, { recordType });
  };

  const content = () => {
    if (isError) {
      return (
        <ErrorScreen
          heading={text('error')}
          text={text('error_description')}
          onRetry={handleGetPriorAuths}
          testID={`${stateId}-error`}
        />
      );
    }
    if (isLoading) return <LoadingScreen testID={`${stateId}-loading`} />;
    if (shown.length === 0) {
      const reason = isFiltered ? 'noResults' : 'noItems';
      return (
        <ErrorScreen
          image={<ClaimsEmptyPicture />}
          heading={text(reason)}
          text={text(`${reason}Description`)}
        />
      );
    }
    return (
      <RecordList
        records={shown}
        hasTracker={isTrackerOn && recordType === 'PREAUTHORIZATION'}
        onOpen={onOpen}
        onRefresh={handleGetPriorAuths}
        resetKey={JSON.stringify([recordType, activeFilters])}
        testID={`${id}-list`}
      />
    );
  };

  return (
    <BaseScreen
      screenTitle={text('title')}
      onRefresh={handleGetPriorAuths}
      embedInScrollView={!isLoaded || shown.length === 0}
      headerRight={{
        element: <FilterIcon isActive={isFiltered} isDarkMode={isDark} isDisabled={!canFilter} />,
        'aria-label': filterTitle,
        disabled: !canFilter,
        onPress: openFilters,
        testID: `${id}-filter-btn`,
      }}
      customSubHeader={
        <>
          {isLoaded && typeSwitch}
          {isLoaded && isFiltered ? (
            <ActiveFilterSubHeader label={text('activeFilters')} onClearPress={clearActive} />
          ) : (
            <Separator />
          )}
        </>
      }
    >
      {content()}
    </BaseScreen>
  );
}
