import { FEATURE_FLAGS, useFeatureFlag } from '@core/analytics/featureFlags';
import { LeftAlignCarouselImpl } from '@ui/components/LeftAlignCarousel';
import { SkeletonContext } from '@ui/components/SkeletonContext';
import { Column } from '@ui/primitives/Box';

import type { DetailsParams } from '../routes';
import type { PriorAuthReferral } from '../types';

import { renderPreAuthReferralCard } from './PriorAuthReferralCard';

interface RecentPriorAuthCardsProps {
  records: readonly PriorAuthReferral[];
  isLoading: boolean;
  onOpen: (params: DetailsParams) => void;
}

const maxCards = 3;
/** Gives the skeleton the shape of a real card. */
const placeholder: PriorAuthReferral = {
  authorizationId: 'E000000000',
  authorizationType: 'PREAUTHORIZATION',
  overallAuthorizationStatusCode: 'Approved',
  patient: { firstName: 'Member', lastName: 'Name' },
  providers: [{ providerTypeCode: 'ATTENDING', fullName: 'Provider Name' }],
  serviceRequestedBeginDate: '2020-01-01',
  serviceRequestedEndDate: '2020-02-01',
};

/** The first records of the list: a carousel, or a single card. */
export function RecentPriorAuthCards({ records, isLoading, onOpen }: RecentPriorAuthCardsProps) {
  const hasTracker = useFeatureFlag(FEATURE_FLAGS.CLAIM_STATUS_TRACKER);
  const renderCard = ({ item }: { item: PriorAuthReferral }) =>
    renderPreAuthReferralCard(item, { hasTracker, onOpen });

  if (isLoading) {
    return (
      // The bottom margin reserves the space of the pagination dots.
      <Column mx={20} mb={44}>
        <SkeletonContext value={{ isLoading: true }}>
          {renderPreAuthReferralCard(placeholder, { hasTracker })}
        </SkeletonContext>
      </Column>
    );
  }
  if (records.length === 1) return <Column mx={20}>{renderCard({ item: records[0] })}</Column>;
  return (
    <LeftAlignCarouselImpl
      data={records.slice(0, maxCards)}
      renderItem={renderCard}
      itemContainerProps={{ ml: 20 }}
      initialDynamicHeight={165}
    />
  );
}
