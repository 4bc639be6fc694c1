import { useMemo } from 'react';

import { useFeaturePermission } from '@core/api/resourceHooks';
import { DASHBOARD_ROUTE_NAMES } from '@core/navigation/routeNames';
import { useAppNavigation } from '@core/navigation/routes';
import { useAppSelector } from '@core/store/hooks';
import { RESOURCE_NAME } from '@core/store/resourceNames';
import { useClaims } from '@features/claims/recent/public';
import { priorAuthReferralsLoadingSelector } from '@features/priorauth/public';
import { AfterFirstPaint } from '@ui/components/AfterFirstPaint';
import { NudgeCard } from '@ui/components/NudgeCard';
import { SkeletonContext } from '@ui/components/SkeletonContext';
import { Column } from '@ui/primitives/Box';

import { SpendingAccountsSection } from '../../spending/public';
import { useTieredSpending } from '../../spending/useSpending';
import { useGetEngagementOpportunities } from '../useGetEngagementOpportunities';

import { ClaimsSection } from './ClaimsSection';
import { FooterLinks } from './FooterLinks';
import { PriorAuthSection } from './PriorAuthSection';
import { SearchBlock } from './SearchBlock';
import { SpendingSection } from './SpendingSection';
import { ViewOrMakePayment } from './ViewOrMakePayment';

function EngagementNudges() {
  const { data } = useGetEngagementOpportunities();
  if (data.length === 0) return null;
  return (
    <AfterFirstPaint>
      <Column mx={20} mb={32} gap={20}>
        {data.map(({ title, eoBody }, index) => (
          <NudgeCard key={index} headline={title} text={eoBody} testID={`eo-nudge-card-${index}`} />
        ))}
      </Column>
    </AfterFirstPaint>
  );
}

/** The main sections shimmer together, so the dashboard fills in at once instead of piece by piece. */
function useSkeletonState() {
  const isLoading = [
    useClaims().isLoading,
    useAppSelector(priorAuthReferralsLoadingSelector),
    useTieredSpending().isLoading,
  ].includes(true);
  return useMemo(() => ({ isLoading }), [isLoading]);
}

/**
 * Everything below the greeting. Each section requests its own data when it mounts, and defers only its markup:
 * a query hook that mounts after its request has failed sends the request again.
 */
export function DashboardSections() {
  const navigation = useAppNavigation();
  const hasChatButton = useFeaturePermission(RESOURCE_NAME.LIVE_CHAT);
  const skeleton = useSkeletonState();
  return (
    <SkeletonContext value={skeleton}>
      {/* The padding lets the last row scroll clear of the floating chat button. */}
      <Column pb={hasChatButton ? 84 : 48}>
        <SearchBlock />
        <ViewOrMakePayment
          navigateToIdCard={() => navigation.navigate(DASHBOARD_ROUTE_NAMES.ID_CARDS_ENTRY)}
          navigateToPayments={() => navigation.navigate(DASHBOARD_ROUTE_NAMES.PAYMENTS)}
        />
        <ClaimsSection />
        <PriorAuthSection />
        <SpendingSection />
        <SpendingAccountsSection />
        <EngagementNudges />
        <AfterFirstPaint>
          <FooterLinks />
        </AfterFirstPaint>
      </Column>
    </SkeletonContext>
  );
}
