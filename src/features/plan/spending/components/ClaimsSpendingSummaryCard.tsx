import { useEffect } from 'react';

import { useAppNavigation } from '@core/navigation/routes';
import { useAppDispatch } from '@core/store/hooks';
import { DentalIcon } from '@ui/icons/DentalIcon';
import { MedicalIcon } from '@ui/icons/MedicalIcon';
import { Column } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';
import { Separator } from '@ui/primitives/Separator';

import { generateLinkLabel, generateSpendingSummaryHeading, generateSpendingTier } from '../headings';
import { spendingIsNull } from '../homeFigures';
import { SPENDING_ROUTE_NAMES } from '../routes';
import { getSpendingError, processSpendingDetails } from '../slice';
import {
  SPENDING_CATEGORY_TYPE,
  SPENDING_PLAN_CATEGORY,
  type CategoryType,
  type PlanCategory,
  type SpendingDetail,
} from '../types';

import { ChevronButton } from './ChevronButton';
import { SpendSummaryCard } from './SpendSummaryCard';
import { SpendingDetailRow } from './SpendingDetailRow';

interface ClaimsSpendingSummaryCardProps {
  planCategory: PlanCategory;
  policyId: string;
  spendingCategoryType?: CategoryType;
  spendingTier?: string;
  details?: SpendingDetail | null;
}

/** One limit of the plan's main tier, with a link to all tiers and members. */
export function ClaimsSpendingSummaryCard({
  planCategory,
  policyId,
  spendingCategoryType,
  spendingTier,
  details,
}: ClaimsSpendingSummaryCardProps) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const Icon = planCategory === SPENDING_PLAN_CATEGORY.MEDICAL ? MedicalIcon : DentalIcon;
  const heading = spendingCategoryType && generateSpendingSummaryHeading(planCategory, spendingCategoryType);

  useEffect(() => {
    if (details && spendingIsNull(details)) dispatch(getSpendingError());
  }, [details, dispatch]);

  const link = details && spendingCategoryType && (
    <Column mt={16} mx={-16} mb={-16}>
      <Separator />
      <ChevronButton
        buttonText={generateLinkLabel(details, planCategory, spendingCategoryType)}
        onPress={() => {
          dispatch(processSpendingDetails({ policyId, planCategory, spendingCategoryType }));
          navigation.navigate(SPENDING_ROUTE_NAMES.DETAILS);
        }}
      />
    </Column>
  );

  return (
    <SpendSummaryCard
      testID="claims-spending-summary-card"
      titleIcon={<Icon color="$buttonColor" />}
      title={
        <>
          {heading ? <Heading>{heading}</Heading> : null}
          {spendingTier ? (
            <Paragraph size="$3" fontWeight="700">
              {generateSpendingTier(spendingTier)}
            </Paragraph>
          ) : null}
        </>
      }
      bottomContent={link}
    >
      {details && (
        <SpendingDetailRow detail={details} isFamily={details.type === SPENDING_CATEGORY_TYPE.FAMILY} />
      )}
    </SpendSummaryCard>
  );
}
