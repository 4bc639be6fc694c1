import type { ReactNode } from 'react';

import { Column } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';

import { Subheading } from './Subheading';

interface GlossaryCardProps {
  term: string;
  definition: ReactNode;
  showSeparator?: boolean;
  /** A smaller heading, for the terms that the definition above lists. */
  isClaimStatus?: boolean;
}

/** A term and its definition. Multi-part definitions provide their own paragraphs. */
export const GlossaryCard = ({
  term,
  definition,
  showSeparator = true,
  isClaimStatus = false,
}: GlossaryCardProps) => (
  <Column
    pt={isClaimStatus ? 16 : 24}
    pb={showSeparator ? 24 : undefined}
    borderBottomWidth={showSeparator ? 1 : 0}
    borderColor="$cardBorderColor"
  >
    {isClaimStatus ? (
      <Subheading level={3}>{term}</Subheading>
    ) : (
      <Heading size="$4" mb={15}>
        {term}
      </Heading>
    )}
    {typeof definition === 'string' ? <Paragraph>{definition}</Paragraph> : definition}
  </Column>
);
