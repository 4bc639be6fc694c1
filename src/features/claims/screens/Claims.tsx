import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { SpendingAccountsSection, useGetSpendingAccounts } from '@features/plan/spending/public';
import { BaseScreen } from '@ui/components/BaseScreen';
import { Column } from '@ui/primitives/Box';

import { ClaimShortcuts } from '../components/ClaimShortcuts';
import { RecentClaims } from '../components/RecentClaims';
import { CLAIMS_ROUTE_NAMES } from '../routes';
import { useClaims } from '../useClaims';

/** The first screen of the claims tab. */
export function Claims({ navigation }: ScreenProps<'Claims'>) {
  const { t } = useTranslation();
  const { claims, isLoading, isError, refetchClaims } = useClaims();
  const { refetchSpendingAccounts } = useGetSpendingAccounts();

  const refresh = () => {
    refetchClaims?.();
    refetchSpendingAccounts?.();
  };
  const canRefresh = refetchClaims || refetchSpendingAccounts;

  return (
    <BaseScreen
      screenTitle={t('screens.claims.title')}
      showBackButton={false}
      onRefresh={canRefresh && refresh}
    >
      <Column pt={24}>
        <RecentClaims
          claims={claims}
          isLoading={isLoading}
          isError={isError}
          onRetry={refetchClaims}
          onSeeAll={() => navigation.navigate(CLAIMS_ROUTE_NAMES.CLAIMS_SUMMARY)}
          onOpen={(params) => navigation.navigate(CLAIMS_ROUTE_NAMES.CLAIM_DETAIL, params)}
        />
        <ClaimShortcuts />
        <SpendingAccountsSection />
      </Column>
    </BaseScreen>
  );
}
