import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import type { SwipeAction } from './swipeableRowProps';

/** The icon and label of an action's button. */
export const SwipeActionContent = ({ action, width }: { action: SwipeAction; width: number }) => (
  <Column width={width} alignItems="center" gap={4} px={2}>
    {action.icon}
    <Paragraph size="$2" fontWeight="700" textAlign="center" color={action.textColor ?? '$actionColorText'}>
      {action.label}
    </Paragraph>
  </Column>
);
