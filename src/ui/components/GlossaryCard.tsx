import type { ReactNode } from 'react';

import { Column } from '@ui/primitives/Box';
import { Heading, Paragraph, Span } from '@ui/primitives/Paragraph';

interface GlossaryCardProps {
  term: string;
  definition: ReactNode;
  showSeparator?: boolean;
  /** Shows the definition in italics on the same line as the term. */
  isItalic?: boolean;
  /** Hides the definition below the heading. */
  isClaimStatus?: boolean;
}

/** A term and its definition. Multi-part definitions provide their own paragraphs. */
export const GlossaryCard = ({
  term,
  definition,
  showSeparator = true,
  isItalic = false,
  isClaimStatus = false,
}: GlossaryCardProps) => (
  <Column
    pt={24}
    pb={showSeparator ? 24 : undefined}
    borderBottomWidth={showSeparator ? 1 : 0}
    borderColor="$cardBorderColor"
  >
    <Heading size="$4" mb={15} fontStyle={isItalic ? 'italic' : 'normal'}>
      {term}
      {isItalic && (
        <Span fontWeight="400" fontStyle="italic">
          {' - '}
          {definition}
        </Span>
      )}
    </Heading>
    {!isClaimStatus && (typeof definition === 'string' ? <Paragraph>{definition}</Paragraph> : definition)}
  </Column>
);
