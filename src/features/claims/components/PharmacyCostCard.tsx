import { useTranslation } from 'react-i18next';

import type { ClaimDetailRecord, DrugLine } from '../types';

import { CostCard, type ServiceCosts } from './CostCard';
import { inDollars } from './CostLineItem';

/** Lists each drug with the claim's totals, since per-drug amounts aren't available. */
export function PharmacyCostCard({ claimDetails }: { claimDetails: ClaimDetailRecord }) {
  const { t } = useTranslation();
  const { pharmacy, totalBilledAmount, totalPatientShareAmount } = claimDetails;
  const drugs = pharmacy?.serviceLines ?? [];

  const totals = [
    inDollars({ label: `${t('screens.claimDetail.claimTotal')}:`, amount: totalBilledAmount, bold: true }),
    inDollars({
      label: `${t('screens.claimDetail.youMayOwe')}:`,
      amount: totalPatientShareAmount,
      bold: true,
      backgroundColor: '$youMayOweRowColor',
    }),
  ];

  const costsOf = (drug: DrugLine): ServiceCosts => ({
    heading: drug.drugName || t('screens.claimDetail.drugNameNotAvailable'),
    italic: !drug.drugName,
    lineItems: [
      {
        label: `${t('screens.claimDetail.quantity')}:`,
        amount: drug.quantityDispensed,
        amountType: 'quantity',
      },
      {
        label: `${t('screens.claimDetail.numberOfDays')}:`,
        amount: drug.drugSupplyDayCount,
        amountType: 'quantity',
      },
      ...totals,
    ],
  });

  return (
    <CostCard
      serviceCosts={drugs.length > 0 ? drugs.map(costsOf) : [{ lineItems: totals }]}
      expandButtonText={t('screens.claimDetail.viewServiceCosts')}
      collapseButtonText={t('screens.claimDetail.hideServiceCosts')}
      isAdultDependent={pharmacy === null}
    />
  );
}
