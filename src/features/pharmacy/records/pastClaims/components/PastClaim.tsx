import { useTranslation } from 'react-i18next';

import { formattedDate } from '@core/utils/dates';
import { CLAIM_CATEGORIES, ClaimCategoryIcon, CostCard } from '@features/claims/public';
import { CardDetailItem } from '@ui/components/CardDetailItem';
import { RowHalf } from '@ui/components/RowHalf';
import { Subheading } from '@ui/components/Subheading';
import { Column, Row } from '@ui/primitives/Box';

import type { PastPharmacyClaim } from '../../../core/types/cabinet';
import { HeaderBlock } from '../../components/HeaderBlock';
import { dosageOf, notAvailable } from '../../displayValues';

/** The summary and the costs of one pharmacy claim. */
export function PastClaim({ claim }: { claim: PastPharmacyClaim }) {
  const { t } = useTranslation();
  const label = (key: string) => `${t(`screens.pharmacyPastClaimDetails.${key}`)}:`;
  const item = (key: string, value?: string) => (
    <RowHalf>
      <CardDetailItem orientation="vertical" unrestrictLines label={label(key)} value={value} />
    </RowHalf>
  );
  const total = { amountType: 'currency', bold: true } as const;
  const lineItems = [
    {
      label: claim.drugName || t('screens.pharmacyRx.prescriptionNotAvailable'),
      // An empty amount would read "Unavailable".
      amount: ' ',
      isHeading: true,
      bold: true,
    },
    { label: label('form'), amount: claim.dosageForm || notAvailable() },
    { label: label('dosage'), amount: dosageOf(claim) },
    { label: label('rxNumber'), amount: claim.prescriptionNumber },
    { label: label('quantity'), amount: claim.quantity },
    { label: label('numberOfDays'), amount: claim.daysSupply },
    { label: label('claimTotal'), amount: claim.totalAllowed, ...total },
    {
      label: label('youMayOwe'),
      amount: claim.memberPaid,
      backgroundColor: '$youMayOweRowColor' as const,
      ...total,
    },
  ];

  return (
    <>
      <HeaderBlock gap={12}>
        <Row alignItems="center" gap={8}>
          <ClaimCategoryIcon category={CLAIM_CATEGORIES.PHARMACY} />
          <Subheading flexShrink={1}>{claim.pharmacy || notAvailable()}</Subheading>
        </Row>
        <Row flexWrap="wrap" columnGap={8} rowGap={12}>
          {item('member', claim.patient)}
          {item('serviceDate', formattedDate(claim.filledOn))}
        </Row>
        <Row flexWrap="wrap" columnGap={8} rowGap={12}>
          {item('claimNumber', claim.documentControlNumber)}
          {item('claimType', t('screens.pharmacyPastClaimDetails.prescriptionDrug'))}
        </Row>
      </HeaderBlock>
      <Column pt={20}>
        <CostCard serviceCosts={[{ lineItems }]} />
      </Column>
    </>
  );
}
