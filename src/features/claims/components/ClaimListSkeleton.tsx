import { Column } from '@ui/primitives/Box';

import { ClaimCardSkeleton } from './ClaimCardSkeleton';

/** As many as a tall phone has room for. */
const cards = [1, 2, 3, 4, 5];

/** Stands where the list will be, card for card. */
export const ClaimListSkeleton = () => (
  <Column flex={1} overflow="hidden" px={20} py={16} gap={16} testID="claims-summary-loading">
    {cards.map((card) => (
      <ClaimCardSkeleton key={card} />
    ))}
  </Column>
);
