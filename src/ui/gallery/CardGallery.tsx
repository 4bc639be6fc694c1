import { Badge, type BadgeVariant } from '@ui/components/Badge';
import { Card } from '@ui/components/Card';
import { CardDetailItem } from '@ui/components/CardDetailItem';
import { DetailIconRow } from '@ui/components/DetailIconRow';
import { DividedList } from '@ui/components/DividedList';
import { ExpandableCard } from '@ui/components/ExpandableCard';
import { ListItem } from '@ui/components/ListItem';
import { Section } from '@ui/components/Section';
import { SkeletonContext } from '@ui/components/SkeletonContext';
import { CheckCircleIcon } from '@ui/icons/CheckCircleIcon';
import { MailIcon } from '@ui/icons/MailIcon';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { GalleryPage, Sample } from './GalleryPage';

const badges: BadgeVariant[] = [
  'success',
  'danger',
  'informational',
  'warning',
  'warning-light',
  'neutral',
  'neutral-light',
  'inverse',
  'processed',
  'processed-dark',
  'warning-expiring',
  'danger-expired',
];

const claim = (
  <Section heading="Recent claims" linkText="View all" onPressLink={() => undefined}>
    <Card>
      <CardDetailItem label="Provider:" value="Lakeside Family Medicine and Paediatrics of the North Shore" />
      <CardDetailItem label="You may owe:" value={0} />
      <CardDetailItem label="Decision:" missingValue="Not available" shouldBoldValues={false} />
      <CardDetailItem label="Never rendered:" value="" />
      <Row gap="$3">
        <CardDetailItem orientation="vertical" width="45%" label="Group number:" value="gyjpq 1234" />
        <CardDetailItem orientation="vertical" label="Pharmacy:" value="Lakeside" width="45%" />
      </Row>
    </Card>
  </Section>
);

export const CardGallery = () => (
  <GalleryPage>
    <Sample name="Card">
      <Card>
        <Paragraph>A card with its text</Paragraph>
      </Card>
      <Card isElevated onPress={() => undefined}>
        <Paragraph>A raised card to press</Paragraph>
      </Card>
    </Sample>
    <Sample name="Section, CardDetailItem">{claim}</Sample>
    <Sample name="The same while it loads">
      <SkeletonContext value={{ isLoading: true }}>{claim}</SkeletonContext>
    </Sample>
    <Sample name="Badge">
      <Row gap="$2" flexWrap="wrap">
        {badges.map((variant) => (
          <Badge key={variant} variant={variant} label={variant} />
        ))}
        <Badge variant="success" label="With an icon" icon={<CheckCircleIcon size={14} color="$white" />} />
      </Row>
    </Sample>
    <Sample name="DetailIconRow">
      <DetailIconRow icon={<MailIcon />}>
        <Paragraph>An address that is long enough to need a second line on a phone</Paragraph>
      </DetailIconRow>
    </Sample>
    <Sample name="DividedList">
      <DividedList>
        <Paragraph>First</Paragraph>
        {null}
        <Paragraph>Second</Paragraph>
      </DividedList>
    </Sample>
    <Sample name="ExpandableCard">
      <ExpandableCard
        heading="Fill information"
        expandButtonText="Show more details"
        collapseButtonText="Show less details"
        mainContent={<Paragraph px="$3">What everybody wants to know</Paragraph>}
        innerContent={<Paragraph px="$3">What a few want to know</Paragraph>}
      />
    </Sample>
    <Sample name="ListItem">
      <Column>
        <ListItem title="Account" isHeadline />
        <ListItem title="Contact information" firstInGroup />
        <ListItem title="Language preferences and everything else that fits on two lines" />
        <ListItem title="Terms of use" isExternalLink />
      </Column>
    </Sample>
  </GalleryPage>
);
