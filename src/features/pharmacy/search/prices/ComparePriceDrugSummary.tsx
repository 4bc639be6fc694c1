import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { Link } from '@ui/components/Link';
import { Column, Row } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';

import type { UIComparePriceDrugSummary } from '../../core/types/drugs';
import { DrugBadges } from '../drugs/CoverageBadge';

import { QuantityDialog } from './QuantityDialog';

interface ComparePriceDrugSummaryProps {
  summary: UIComparePriceDrugSummary;
  isEditDisabled: boolean;
  onQuantityChange: (quantity: number) => void;
}

/** The drug and quantity whose prices are compared. */
export function ComparePriceDrugSummary({
  summary,
  isEditDisabled,
  onQuantityChange,
}: ComparePriceDrugSummaryProps) {
  const { t } = useTranslation();
  const [isEditing, setIsEditing] = useState(false);
  const { drugName, brandDrugName, quantity30Day, specialtyDrug } = summary;

  return (
    <Column testID="compare-price-drug-summary" px={16} py={12} gap={2}>
      {drugName ? <Heading>{drugName}</Heading> : null}
      {brandDrugName ? (
        <Paragraph size="$3">{t('screens.comparePrices.genericFor', { brandName: brandDrugName })}</Paragraph>
      ) : null}
      {specialtyDrug ? null : (
        <Row columnGap={12} flexWrap="wrap" alignItems="center">
          <Paragraph size="$3">
            {t('components.comparePriceDrugSummary.quantityLine', {
              quantity: quantity30Day ?? t('screens.drugDetails.notAvailable'),
              dayCount: 30,
            })}
          </Paragraph>
          <Link fontWeight="700" p={10} m={-10} disabled={isEditDisabled} onPress={() => setIsEditing(true)}>
            {t('components.comparePriceDrugSummary.link.edit')}
          </Link>
        </Row>
      )}
      <Column mt={6}>
        <DrugBadges
          covered={summary.isCovered}
          requirements={summary.quantityLimit || summary.priorAuth || summary.stepTherapy}
          specialty={specialtyDrug}
        />
      </Column>
      <QuantityDialog
        isVisible={isEditing}
        onCancelPress={() => setIsEditing(false)}
        onQuantityChange={(quantity) => {
          setIsEditing(false);
          onQuantityChange(quantity);
        }}
      />
    </Column>
  );
}
