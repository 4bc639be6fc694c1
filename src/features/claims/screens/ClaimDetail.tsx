import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { InfoIcon } from '@ui/icons/InfoIcon';
import { ClaimsEmptyPicture } from '@ui/pictures/ClaimsEmptyPicture';
import { Column } from '@ui/primitives/Box';

import { claimStatusTranslationKey } from '../claimStatus';
import { ClaimCosts } from '../components/ClaimCosts';
import { ClaimDetailSkeleton } from '../components/ClaimDetailSkeleton';
import { ClaimExpert } from '../components/ClaimExpert';
import { ClaimOverview } from '../components/ClaimOverview';
import { CLAIMS_ROUTE_NAMES } from '../routes';
import { useClaimsDetail } from '../useClaims';

/** The claim detail screen. */
export function ClaimDetail({ navigation, route }: ScreenProps<'ClaimDetail'>) {
  const { t } = useTranslation();
  const { claimId, detailUrl } = route.params;
  const { data: claim, isLoading, isError, refetch } = useClaimsDetail(claimId, detailUrl);

  const content = () => {
    if (isLoading) return <ClaimDetailSkeleton />;
    if (isError) {
      return (
        <ErrorScreen
          heading={t('screens.claimDetail.error')}
          text={t('screens.claimDetail.errorSubheading')}
          onRetry={refetch}
        />
      );
    }
    if (!claim) return null;
    if (claimStatusTranslationKey(claim.claimStatusDescription) === 'inProcess') {
      return (
        <ErrorScreen
          image={<ClaimsEmptyPicture />}
          heading={t('screens.claimDetail.detailsSoon')}
          text={t('screens.claimDetail.detailsProcessing')}
          testID="claim-detail-pending"
        />
      );
    }
    return (
      <>
        <ClaimOverview
          claim={claim}
          onOpenEob={() => navigation.navigate(CLAIMS_ROUTE_NAMES.CLAIM_EOB, route.params)}
        />
        <Column pt={20}>
          <ClaimCosts claim={claim} />
        </Column>
        <ClaimExpert phone={claim.csPhone} />
      </>
    );
  };

  return (
    <BaseScreen
      screenTitle={t('screens.claimDetail.title')}
      headerRight={{
        element: <InfoIcon color="$claimsLinkColor" />,
        'aria-label': t('screens.claimTerms.title'),
        onPress: () => navigation.navigate(CLAIMS_ROUTE_NAMES.CLAIM_TERMS),
      }}
      onRefresh={refetch}
    >
      {content()}
    </BaseScreen>
  );
}
