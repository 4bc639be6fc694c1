import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAppSelector } from '@core/store/hooks';
import { BaseScreen } from '@ui/components/BaseScreen';
import { LoadingScreen } from '@ui/components/LoadingScreen';
import { SegmentedControl } from '@ui/components/SegmentedControl';
import { Column } from '@ui/primitives/Box';
import { Heading } from '@ui/primitives/Paragraph';
import { Separator } from '@ui/primitives/Separator';

import { SpendingDetailRow } from '../components/SpendingDetailRow';
import { SpendingError } from '../components/SpendingError';
import { useGlossaryAction } from '../components/useGlossaryAction';
import { generateSpendingSummaryHeading, generateSpendingTier } from '../headings';
import { spendingIsNull } from '../homeFigures';
import {
  spendingDetailsErrorSelector,
  spendingDetailsLoadingSelector,
  spendingDetailsSelector,
  spendingDetailsTierDetailsSelector,
  spendingDetailsTiersSelector,
} from '../selectors';

function DetailsByTier() {
  const { t } = useTranslation();
  const tiers = useAppSelector(spendingDetailsTiersSelector);
  const categories = useAppSelector(spendingDetailsSelector);
  const [chosenTier, setChosenTier] = useState<string>();
  const tier = tiers.find((name) => name === chosenTier) ?? tiers.at(0);
  if (tier === undefined) return null;

  const { familyDetail, individualDetail } = categories[tier];
  return (
    <Column px={20} pt={16} pb={32}>
      <SegmentedControl
        items={tiers.map((name) => ({ label: generateSpendingTier(name), value: name }))}
        value={tier}
        onValueChange={setChosenTier}
      />
      {familyDetail && !spendingIsNull(familyDetail) && (
        <Column mt={8} gap={24}>
          <SpendingDetailRow detail={familyDetail} isFamily />
          <Separator />
        </Column>
      )}
      {individualDetail?.length ? (
        <Column mt={24} gap={8}>
          <Heading mb={-8}>{t('screens.spendingDetails.individuals')}</Heading>
          {individualDetail.map((detail, index) => (
            <SpendingDetailRow key={index} detail={detail} variant="halfHeight" />
          ))}
        </Column>
      ) : null}
    </Column>
  );
}

/** One limit in each network tier, for the family and for each member. */
export function SpendingDetails() {
  const { planCategory, spendingCategoryType } = useAppSelector(spendingDetailsTierDetailsSelector);
  const isLoading = useAppSelector(spendingDetailsLoadingSelector);
  const isError = useAppSelector(spendingDetailsErrorSelector);
  const glossary = useGlossaryAction();
  const title =
    planCategory && spendingCategoryType
      ? generateSpendingSummaryHeading(planCategory, spendingCategoryType)
      : '';

  const body = () => {
    if (isLoading) return <LoadingScreen />;
    return isError ? <SpendingError /> : <DetailsByTier />;
  };

  return (
    <BaseScreen screenTitle={title} headerRight={glossary} screenBackgroundColor="$cardBackground">
      {body()}
    </BaseScreen>
  );
}
