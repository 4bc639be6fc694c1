import { useTranslation } from 'react-i18next';

import { useAppSelector } from '@core/store/hooks';
import { userPlanStateSelector } from '@core/store/userSelectors';

import { isDentalClaimCategory } from '../claimCategory';
import type { ClaimDetailRecord, ServiceLine } from '../types';

import { CostCard, type ServiceCosts } from './CostCard';
import { type CostLine, inDollars } from './CostLineItem';

interface MedicalDentalCostCardProps {
  claimDetails: ClaimDetailRecord;
  category?: string;
}

/** The member's shares of a service's cost. Each is shown only when something is owed. */
const ownShares = [
  { share: 'totalAppliedDeductibleAmount', label: 'screens.claimDetail.totalAppliedDeductibleAmount' },
  { share: 'totalCopayAmount', label: 'screens.claimDetail.totalCopayAmount' },
  { share: 'totalCoinsuranceAmount', label: 'screens.claimDetail.totalCoinsuranceAmount' },
] as const;

export function MedicalDentalCostCard({ claimDetails, category }: MedicalDentalCostCardProps) {
  const { t } = useTranslation();
  const planState = useAppSelector(userPlanStateSelector);
  const { medical, dental } = claimDetails;
  const services = (isDentalClaimCategory(category) ? dental : medical)?.serviceLines ?? [];

  const totals = [
    {
      label: `${t('screens.claimDetail.totalBilledByProvider')}:`,
      amount: claimDetails.totalBilledAmount,
      isHeading: true,
      bold: true,
    },
    {
      label: `${t('screens.claimDetail.networkDiscountsAndReductions')}:`,
      amount: claimDetails.totalNetworkDiscountsAndReductions,
      amountNegative: true,
    },
    {
      label: `${t('screens.claimDetail.paidBy', { planState })}:`,
      amount: claimDetails.totalPaidAmount,
      amountNegative: true,
    },
    {
      label: `${t('screens.claimDetail.paidByAnotherSource')}:`,
      amount: claimDetails.totalOtherInsurancePaidAmount,
      amountNegative: true,
      testID: 'claimDetail-paidByAnotherSource',
    },
    {
      label: `${t('screens.claimDetail.youMayOwe')}:`,
      amount: claimDetails.totalPatientShareAmount,
      bold: true,
      backgroundColor: '$youMayOweRowColor',
    } as const,
  ].map(inDollars);

  const sharesOf = (service: ServiceLine): CostLine[] =>
    ownShares
      .filter(({ share }) => service[share])
      .map(({ share, label }) =>
        inDollars({ label: `${t(label)}:`, amount: service[share], testID: `claimDetail-${share}` }),
      );

  const costsOf = (service: ServiceLine): ServiceCosts => ({
    heading: service.serviceDescription || t('screens.claimDetail.descriptionUnavailable'),
    italic: !service.serviceDescription,
    lineItems: [
      { label: `${t('screens.claimDetail.billedByProvider')}:`, amount: service.billedAmount },
      { label: `${t('screens.claimDetail.youMayOwe')}:`, amount: service.patientShareAmount, bold: true },
    ].map(inDollars),
  });

  return (
    <CostCard
      lineItems={[...totals, ...services.flatMap(sharesOf)]}
      serviceCosts={services.map(costsOf)}
      expandButtonText={t('screens.claimDetail.viewServiceCosts')}
      collapseButtonText={t('screens.claimDetail.hideServiceCosts')}
    />
  );
}
