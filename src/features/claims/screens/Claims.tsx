import { useTranslation } from 'react-i18next';

import { BaseScreen } from '@ui/components/BaseScreen';
import { Column } from '@ui/primitives/Box';

import { isAbleToViewClaimDetails } from '../claimList';
import { RecentClaims } from '../components/RecentClaims';
import { CLAIMS_ROUTE_NAMES, type ClaimsScreenProps } from '../routes';
import type { Claim } from '../types';
import { useClaims } from '../useClaims';

/** The first screen of the claims tab. */
export function Claims({ navigation }: ClaimsScreenProps<'Claims'>) {
  const { t } = useTranslation();
  const { claims, isLoading, isError, refetchClaims } = useClaims();

  const open = (claim: Claim) => {
    if (isAbleToViewClaimDetails(claim))
      navigation.navigate(CLAIMS_ROUTE_NAMES.CLAIM_DETAIL, { claimId: claim.claimId });
  };

  return (
    <BaseScreen screenTitle={t('screens.claims.title')} showBackButton={false} onRefresh={refetchClaims}>
      <Column pt={24}>
        <RecentClaims
          claims={claims}
          isLoading={isLoading}
          isError={isError}
          onRetry={refetchClaims}
          onSeeAll={() => navigation.navigate(CLAIMS_ROUTE_NAMES.CLAIMS_SUMMARY)}
          onOpen={open}
        />
      </Column>
    </BaseScreen>
  );
}
