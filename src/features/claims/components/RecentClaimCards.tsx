import { useMemo } from 'react';

import { FEATURE_FLAGS, useFeatureFlag } from '@core/analytics/featureFlags';
import { LeftAlignCarouselImpl } from '@ui/components/LeftAlignCarousel';
import { Column, Row } from '@ui/primitives/Box';

import { getMostRecentClaims } from '../claimList';
import type { ClaimParams } from '../routes';
import type { Claim } from '../types';

import { ClaimCard } from './ClaimCard';
import { ClaimCardSkeleton } from './ClaimCardSkeleton';
import { claimsCarouselHeight } from './carouselHeight';
import { useClaimCard } from './useClaimCard';

interface RecentClaimCardsProps {
  claims: readonly Claim[];
  isLoading: boolean;
  onOpen: (params: ClaimParams) => void;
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

/** The member's newest claims: a carousel, or a single card. */
export function RecentClaimCards({ claims, isLoading, onOpen }: RecentClaimCardsProps) {
  const height = claimsCarouselHeight(useFeatureFlag(FEATURE_FLAGS.CLAIM_STATUS_TRACKER));
  const cardOf = useClaimCard(onOpen);
  const newest = useMemo(() => getMostRecentClaims(claims).slice(0, maxClaims), [claims]);
  const renderClaimCard = ({ item }: { item: Claim }) => <ClaimCard {...cardOf(item)} isCarouselView />;

  if (isLoading) return <CarouselSkeleton height={height} />;
  if (newest.length === 1) {
    return (
      <Column mx={20} minHeight={height}>
        {renderClaimCard({ item: newest[0] })}
      </Column>
    );
  }
  return (
    <LeftAlignCarouselImpl
      data={newest}
      renderItem={renderClaimCard}
      itemContainerProps={{ ml: 20 }}
      initialDynamicHeight={height}
    />
  );
}
