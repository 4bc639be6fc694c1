import { useTranslation } from 'react-i18next';

import { FEATURE_FLAGS, useFeatureFlag } from '@core/analytics/featureFlags';
import { Card } from '@ui/components/Card';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LeftAlignCarouselImpl } from '@ui/components/LeftAlignCarousel';
import { Section } from '@ui/components/Section';
import { ClaimsEmptyPicture } from '@ui/pictures/ClaimsEmptyPicture';
import { Column, Row } from '@ui/primitives/Box';

import { getMostRecentClaims } from '../claimList';
import type { Claim } from '../types';

import { ClaimCard } from './ClaimCard';
import { ClaimCardSkeleton } from './ClaimCardSkeleton';
import { claimsCarouselHeight } from './carouselHeight';
import { useClaimCard } from './useClaimCard';

interface RecentClaimsProps {
  claims: readonly Claim[];
  isLoading: boolean;
  isError: boolean;
  onRetry: () => void;
  onSeeAll: () => void;
  onOpen: (claimId: string) => void;
}

const maxClaims = 3;

/** Reserves the space of the carousel and its pagination dots. */
const CarouselSkeleton = ({ height }: { height: number }) => (
  <Row minHeight={height} mb={44} overflow="hidden" testID="claims-screen-loading-indicator">
    {['first', 'second'].map((card) => (
      <Column key={card} width="85%" pl={20} flexShrink={0}>
        <ClaimCardSkeleton />
      </Column>
    ))}
  </Row>
);

/** Carousel of the member's newest claims. Cached claims stay visible when a refetch fails. */
export function RecentClaims({ claims, isLoading, isError, onRetry, onSeeAll, onOpen }: RecentClaimsProps) {
  const { t } = useTranslation();
  const height = claimsCarouselHeight(useFeatureFlag(FEATURE_FLAGS.CLAIM_STATUS_TRACKER));
  const cardOf = useClaimCard(onOpen);

  const renderClaimCard = ({ item }: { item: Claim }) => <ClaimCard {...cardOf(item)} isCarouselView />;

  const content = () => {
    if (isLoading) return <CarouselSkeleton height={height} />;
    if (claims.length > 1) {
      return (
        <LeftAlignCarouselImpl
          data={getMostRecentClaims(claims).slice(0, maxClaims)}
          renderItem={renderClaimCard}
          itemContainerProps={{ ml: 20 }}
          initialDynamicHeight={height}
        />
      );
    }
    if (claims.length === 1) {
      return (
        <Column mx={20} minHeight={height}>
          {renderClaimCard({ item: claims[0] })}
        </Column>
      );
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
