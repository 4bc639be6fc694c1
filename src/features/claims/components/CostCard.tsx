import { Fragment } from 'react';
import { useTranslation } from 'react-i18next';

import { ExpandableCard } from '@ui/components/ExpandableCard';
import { Subheading } from '@ui/components/Subheading';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Separator } from '@ui/primitives/Separator';

import { type CostLine, CostLineItem } from './CostLineItem';

export interface ServiceCosts {
  heading?: string;
  italic?: boolean;
  lineItems: readonly CostLine[];
}

interface CostCardProps {
  /** Always visible. */
  lineItems?: readonly CostLine[];
  /** Collapsible, or always expanded when there is no summary above. */
  serviceCosts?: readonly ServiceCosts[];
  expandButtonText?: string;
  collapseButtonText?: string;
  /** Explains why an adult dependent's drugs are hidden. */
  isAdultDependent?: boolean;
  testID?: string;
}

const CostLines = ({ lines }: { lines: readonly CostLine[] }) =>
  lines.map((line, index) => <CostLineItem key={index} {...line} />);

const ServiceCostGroup = ({ heading, italic, lineItems }: ServiceCosts) => (
  <Column>
    {heading ? (
      <Subheading level={3} px={20} mb={4} fontStyle={italic ? 'italic' : 'normal'}>
        {heading}
      </Subheading>
    ) : null}
    <CostLines lines={lineItems} />
  </Column>
);

function WithheldDrugsNotice() {
  const { t } = useTranslation();
  return (
    <Column px={20} pt={16} gap={4}>
      <Subheading level={3}>{t('components.costCard.drugInformationNotAvailableHeader')}</Subheading>
      <Paragraph size="$3">{t('components.costCard.drugInformationNotAvailableBody')}</Paragraph>
    </Column>
  );
}

/** What was billed and paid, and who owes what. */
export function CostCard({
  lineItems = [],
  serviceCosts = [],
  expandButtonText = '',
  collapseButtonText = '',
  isAdultDependent = false,
  testID,
}: CostCardProps) {
  const summary = lineItems.length > 0 && (
    <Column pb={12}>
      <CostLines lines={lineItems} />
    </Column>
  );
  const services = serviceCosts.length > 0 && (
    <Column pb={20}>
      {serviceCosts.map((group, index) => (
        <Fragment key={index}>
          {(index > 0 || summary) && <Separator mt={index > 0 ? 12 : 0} mb={12} />}
          <ServiceCostGroup {...group} />
        </Fragment>
      ))}
      {isAdultDependent && <WithheldDrugsNotice />}
    </Column>
  );
  return (
    <Column testID={testID}>
      <ExpandableCard
        mainContent={summary || null}
        innerContent={services || null}
        expandButtonText={expandButtonText}
        collapseButtonText={collapseButtonText}
      />
    </Column>
  );
}
