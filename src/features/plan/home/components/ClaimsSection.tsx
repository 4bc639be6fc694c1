import { useTranslation } from 'react-i18next';

import { useFeaturePermission } from '@core/api/resourceHooks';
import { DASHBOARD_ROUTE_NAMES } from '@core/navigation/routeNames';
import { useAppNavigation } from '@core/navigation/routes';
import { RESOURCE_NAME } from '@core/store/resourceNames';
import { RecentClaimCards, useClaims } from '@features/claims/recent/public';

import { DashboardSection } from './DashboardSection';

export function ClaimsSection() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const canViewClaims = useFeaturePermission(RESOURCE_NAME.CLAIMS);
  const { claims, isLoading, isError, refetchClaims } = useClaims();
  if (!canViewClaims || (!isLoading && !isError && claims.length === 0)) return null;

  return (
    <DashboardSection
      testID="home-claims-section"
      heading={t('screens.home.recent_claims')}
      onSeeAll={() => navigation.navigate(DASHBOARD_ROUTE_NAMES.CLAIMS_LIST, { screen: 'ClaimsSummary' })}
      isError={isError}
      errorTitle={t('screens.home.section.claimsErrorTitle')}
      onRetry={refetchClaims}
    >
      <RecentClaimCards
        claims={claims}
        isLoading={isLoading}
        onOpen={(params) =>
          navigation.navigate(DASHBOARD_ROUTE_NAMES.CLAIMS_LIST, { screen: 'ClaimDetail', params })
        }
      />
    </DashboardSection>
  );
}
