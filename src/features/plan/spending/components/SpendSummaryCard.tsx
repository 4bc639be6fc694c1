import { isValidElement, type ReactNode } from 'react';

import { Card, type CardProps } from '@ui/components/Card';
import { FirstLineIcon } from '@ui/components/FirstLineIcon';
import { Column, Row } from '@ui/primitives/Box';
import { Heading, type HeadingProps } from '@ui/primitives/Paragraph';

interface SpendSummaryCardProps extends CardProps {
  /** Text is rendered as a heading, an element as it is. */
  title?: ReactNode;
  titleProps?: HeadingProps;
  titleIcon?: ReactNode;
  descriptionContent?: ReactNode;
  bottomContent?: ReactNode;
}

/** The frame of a card with spending figures. */
export function SpendSummaryCard({
  title,
  titleProps,
  titleIcon,
  descriptionContent,
  children,
  bottomContent,
  containerStackProps,
  testID = 'spend-summary-card',
  ...card
}: SpendSummaryCardProps) {
  const heading = isValidElement(title) ? (
    title
  ) : (
    <Heading testID="spend-summary-card-heading" {...titleProps}>
      {title}
    </Heading>
  );
  return (
    <Card
      {...card}
      testID={testID}
      containerStackProps={{
        marginHorizontal: 0,
        paddingHorizontal: 16,
        paddingVertical: 16,
        ...containerStackProps,
      }}
    >
      <Row alignItems="flex-start" gap={8}>
        {titleIcon ? <FirstLineIcon lineHeight={28}>{titleIcon}</FirstLineIcon> : null}
        {title ? <Column flex={1}>{heading}</Column> : null}
      </Row>
      {descriptionContent}
      {children}
      {bottomContent}
    </Card>
  );
}
