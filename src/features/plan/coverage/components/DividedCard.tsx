import { Children } from 'react';

import { Card, type CardProps } from '@ui/components/Card';
import type { BoxProps } from '@ui/primitives/Box';
import { Separator } from '@ui/primitives/Separator';

interface DividedCardProps extends CardProps {
  separatorProps?: BoxProps;
}

/**
 * A card with a divider after each child but the last. An empty child renders nothing but still counts, so there is a
 * divider before an empty last one.
 */
export function DividedCard({ children, containerStackProps, separatorProps, ...card }: DividedCardProps) {
  if (!children) return null;
  const lastPosition = Children.count(children) - 1;
  return (
    <Card {...card} containerStackProps={{ marginHorizontal: 0, ...containerStackProps }}>
      {Children.map(children, (child, position) =>
        child ? (
          <>
            {child}
            {position < lastPosition && (
              <Separator testID="DividedCardSeparator" marginVertical={6} {...separatorProps} />
            )}
          </>
        ) : null,
      )}
    </Card>
  );
}
