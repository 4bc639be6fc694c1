import { useTranslation } from 'react-i18next';

import { Card } from '@ui/components/Card';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { Section } from '@ui/components/Section';
import { ClaimsEmptyPicture } from '@ui/pictures/ClaimsEmptyPicture';

import type { ClaimParams } from '../routes';
import type { Claim } from '../types';

import { RecentClaimCards } from './RecentClaimCards';

interface RecentClaimsProps {
  claims: readonly Claim[];
  isLoading: boolean;
  isError: boolean;
  onRetry?: () => void;
  onSeeAll: () => void;
  onOpen: (params: ClaimParams) => void;
}

/** Carousel of the member's newest claims. Cached claims stay visible when a refetch fails. */
export function RecentClaims({ claims, isLoading, isError, onRetry, onSeeAll, onOpen }: RecentClaimsProps) {
  const { t } = useTranslation();

  const content = () => {
    if (isLoading || claims.length > 0) {
      return <RecentClaimCards claims={claims} isLoading={isLoading} onOpen={onOpen} />;
    }
    return isError ? (
      <Card testID="claims-screen-error-indicator">
        <ErrorScreen
          heading={t('screens.claims.error')}
          text={t('screens.claims.error_subtext')}
          onRetry={onRetry}
        />
      </Card>
    ) : (
      <Card testID="claims-screen-no-records-indicator">
        <ErrorScreen
          image={<ClaimsEmptyPicture />}
          heading={t('screens.claims.no_recent_claims')}
          text={t('screens.claims.no_recent_claims_sub')}
        />
      </Card>
    );
  };

  return (
    <Section
      heading={t('screens.claims.recent_claims')}
      linkText={t('screens.claims.see_all')}
      onPressLink={claims.length > 0 ? onSeeAll : undefined}
    >
      {content()}
    </Section>
  );
}
