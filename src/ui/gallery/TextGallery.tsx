import { Glossary } from '@ui/components/Glossary';
import { GlossaryCard } from '@ui/components/GlossaryCard';
import { SuperscriptParagraph } from '@ui/components/SuperscriptParagraph';
import { Row } from '@ui/primitives/Box';
import { Heading, Paragraph, Span } from '@ui/primitives/Paragraph';
import { Separator } from '@ui/primitives/Separator';
import { Spinner } from '@ui/primitives/Spinner';

import { GalleryPage, Sample } from './GalleryPage';

const text = 'Your plan covers this visit.';

export const TextGallery = () => (
  <GalleryPage>
    <Sample name="Heading">
      {(['$1', '$2', '$3', '$4'] as const).map((size) => (
        <Heading key={size} size={size}>
          Coverage {size}
        </Heading>
      ))}
    </Sample>
    <Sample name="Paragraph">
      {(['$1', '$2', '$3', '$4', '$5'] as const).map((size) => (
        <Paragraph key={size} size={size}>
          {text} {size}
        </Paragraph>
      ))}
    </Sample>
    <Sample name="Span">
      <Paragraph>
        Light <Span fontWeight="300">300</Span>, regular, <Span fontWeight="700">bold</Span>,{' '}
        <Span fontStyle="italic">italic</Span>, <Span color="$buttonColor">colored</Span>,{' '}
        <Span fontWeight="bold" fontStyle="italic">
          both
        </Span>
      </Paragraph>
    </Sample>
    <Sample name="SuperscriptParagraph">
      <SuperscriptParagraph>Velorin® Choice® Gold</SuperscriptParagraph>
      <SuperscriptParagraph size="$2" fontWeight="700">
        Velorin®
      </SuperscriptParagraph>
    </Sample>
    <Sample name="Glossary, GlossaryCard">
      <Glossary termKeys={['deductible', 'copay']} />
      <GlossaryCard isClaimStatus showSeparator={false} term="Paid" definition="We have paid our part" />
    </Sample>
    <Sample name="Separator, Spinner">
      <Separator />
      <Row gap="$3">
        <Spinner />
        <Spinner size="large" />
      </Row>
    </Sample>
  </GalleryPage>
);
