import { Column } from '@ui/primitives/Box';

import { ClaimCardSkeleton } from './ClaimCardSkeleton';

/** Enough to fill a tall phone screen. */
const cards = [1, 2, 3, 4, 5];

/** Skeleton with the same layout as the claim list. */
export const ClaimListSkeleton = () => (
  <Column flex={1} overflow="hidden" px={20} py={16} gap={16} testID="claims-summary-loading">
    {cards.map((card) => (
      <ClaimCardSkeleton key={card} />
    ))}
  </Column>
);
