import { useTranslation } from 'react-i18next';

import { Card } from '@ui/components/Card';
import { Link } from '@ui/components/Link';
import { Subheading } from '@ui/components/Subheading';
import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import type { UIDrugAlternative } from '../../core/types/drugs';

import { CoverageBadge } from './CoverageBadge';

function DrugCard({
  name = '',
  coverage,
  requirements,
  onPress,
}: UIDrugAlternative & { onPress?: () => void }) {
  // The server separates the product from its strength and form with an asterisk.
  const [product, form] = name.split('*');
  return (
    <Card testID="drug-card" onPress={onPress}>
      <Row alignItems="center" gap={8} py={4}>
        <Column flex={1} alignItems="flex-start">
          <Paragraph fontWeight="700">{product}</Paragraph>
          {form ? <Paragraph size="$3">{form}</Paragraph> : null}
          <Column mt={8} maxWidth="100%">
            <CoverageBadge covered={coverage} requirements={requirements} />
          </Column>
        </Column>
        {onPress ? <ChevronIcon /> : null}
      </Row>
    </Card>
  );
}

interface DrugCardsProps {
  /** The alternatives by tier. */
  data: Record<string, UIDrugAlternative[]>;
  onExplainTiers: () => void;
  onOpen: (ndc: string) => void;
}

export function DrugCards({ data, onExplainTiers, onOpen }: DrugCardsProps) {
  const { t } = useTranslation();
  return Object.entries(data).map(([tier, drugs], position) => (
    <Column key={tier} gap={10} mt={20}>
      <Row mx={20} columnGap={12} flexWrap="wrap" alignItems="center" justifyContent="space-between">
        <Subheading>
          {`${t('screens.drugAlternatives.tiers.tier')} ${/^\d+$/.test(tier) ? tier : t('screens.drugAlternatives.tiers.none')}`}
        </Subheading>
        {position === 0 ? (
          <Link underline onPress={onExplainTiers}>
            {t('screens.drugAlternatives.tiers.title')}
          </Link>
        ) : null}
      </Row>
      {drugs.map(({ ndc, ...drug }, index) => (
        <DrugCard key={index} ndc={ndc} {...drug} onPress={ndc ? () => onOpen(ndc) : undefined} />
      ))}
    </Column>
  ));
}
