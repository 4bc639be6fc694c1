import { useTranslation } from 'react-i18next';

import { DASHBOARD_ROUTE_NAMES } from '@core/navigation/routeNames';
import { useAppNavigation } from '@core/navigation/routes';
import { useAppSelector } from '@core/store/hooks';
import { priorAuthReferralsSelector, RecentPriorAuthCards, useListRequest } from '@features/priorauth/public';

import { DashboardSection } from './DashboardSection';

const route = DASHBOARD_ROUTE_NAMES.PRIOR_AUTH_REFERRALS_LIST;

export function PriorAuthSection() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const records = useAppSelector(priorAuthReferralsSelector) ?? [];
  const { isLoading, isError, handleGetPriorAuths } = useListRequest();
  if (!isLoading && !isError && records.length === 0) return null;

  return (
    <DashboardSection
      testID="home-prior-auth-section"
      heading={t('screens.home.preAuth')}
      onSeeAll={() => navigation.navigate(route)}
      isError={isError}
      errorTitle={t('screens.home.section.priorAuthReferralErrorTitle')}
      onRetry={handleGetPriorAuths}
    >
      <RecentPriorAuthCards
        records={records}
        isLoading={isLoading}
        onOpen={(params) => navigation.navigate(route, { screen: 'PriorAuthReferralDetails', params })}
      />
    </DashboardSection>
  );
}
