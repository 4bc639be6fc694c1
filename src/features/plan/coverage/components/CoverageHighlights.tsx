/*
 * Renders the highlights of a plan as up to two titled cards, one for benefits and one for copays,
 * followed by a shared disclaimer. CoverageHighlights decides what appears, and the two card
 * components lay out rows of labels and values in a DividedCard. When both lists are empty, the
 * coverage type decides between a notice and nothing at all.
 */
import { useTranslation } from 'react-i18next';

import { COVERAGE_TYPE, type CoverageType } from '@core/plan/coverageType';
import { SpreadRow } from '@ui/components/SpreadRow';
import { Column } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';
import { useActiveTheme } from '@ui/theme/ThemeProvider';

import type { UIBenefitHighlight, UICopayHighlight } from '../types';

import { DividedCard } from './DividedCard';
import { NoHighlightsAvailable } from './NoHighlightsAvailable';

/**
 * Shared by both cards so that their edges line up.
 */
const cardFrame = { marginHorizontal: 16, paddingHorizontal: 16 };

/** A value that has moved below its label has the whole row. */
const useValueWidth = () => (useActiveTheme().isTextLarge ? '100%' : '50%');

export const HighlightSectionTitle = ({ title }: { title: string }) => (
  <Heading mt={48} mb={16} mx={16}>
    {title}
  </Heading>
);

/**
 * Draws a block per benefit with a row for each of its tiers. The keys are positions, so two
 * benefits or tiers with the same name don't clash.
 */
export function BenefitHighlightsCard({ highlights }: { highlights: readonly UIBenefitHighlight[] }) {
  const { t } = useTranslation();
  // The value doesn't shrink, so this limit is what leaves room for the label: half the row
  // normally, the full row with large text.
  const maxWidth = useValueWidth();
  return (
    <DividedCard containerStackProps={cardFrame}>
      {highlights.map(({ name, tiers }, index) => (
        <Column key={index} py={6} gap={4}>
          <Paragraph fontWeight="700" mb={4}>
            {name}
          </Paragraph>
          {tiers.map((tier, position) => (
            <SpreadRow key={position} accessible>
              <Paragraph flexShrink={1}>{tier.name}</Paragraph>
              <Paragraph flexShrink={0} maxWidth={maxWidth} textAlign="right">
                {tier.displayValue}
                {tier.isPercentageValue && ` ${t('screens.coverageDetail.percentCovered')}`}
              </Paragraph>
            </SpreadRow>
          ))}
        </Column>
      ))}
    </DividedCard>
  );
}

/**
 * Copays have no tiers, so each one is a single row, with the value in bold instead of the name.
 */
export const CopayHighlightsCard = ({ highlights }: { highlights: readonly UICopayHighlight[] }) => {
  const maxWidth = useValueWidth();
  return (
    <DividedCard containerStackProps={cardFrame} separatorProps={{ marginVertical: 8 }}>
      {highlights.map(({ name, displayValue }, index) => (
        <SpreadRow key={index} alignItems="center" columnGap={16} py={2} accessible>
          <Paragraph flexShrink={1}>{name}</Paragraph>
          <Paragraph flexShrink={0} maxWidth={maxWidth} textAlign="right" fontWeight="700">
            {displayValue}
          </Paragraph>
        </SpreadRow>
      ))}
    </DividedCard>
  );
};

interface CoverageHighlightsProps {
  coverageType: CoverageType;
  benefits: readonly UIBenefitHighlight[];
  copays: readonly UICopayHighlight[];
}

/** The main benefits of a medical plan, or the copays of a prescription drug plan. */
export function CoverageHighlights({ coverageType, benefits, copays }: CoverageHighlightsProps) {
  const { t } = useTranslation();
  // Both lists must be empty to get here. A dental plan with one copay skips this branch and gets
  // the copay card and the disclaimer.
  if (benefits.length === 0 && copays.length === 0) {
    const hasOwnSection =
      coverageType === COVERAGE_TYPE.DENTAL || coverageType === COVERAGE_TYPE.TRANSPORTATION;
    // Dental and transportation plans render nothing here, while a medical plan with two empty
    // lists gets the notice.
    return hasOwnSection ? null : <NoHighlightsAvailable />;
  }
  // The lists are checked separately, so a plan that has both gets both cards, benefits first, and
  // the disclaimer appears once.
  return (
    <>
      {benefits.length > 0 && (
        <>
          <HighlightSectionTitle title={t('screens.coverageDetail.benefitHighlights')} />
          <BenefitHighlightsCard highlights={benefits} />
        </>
      )}
      {copays.length > 0 && (
        <>
          <HighlightSectionTitle title={t('screens.coverageDetail.copayHighlights')} />
          <CopayHighlightsCard highlights={copays} />
        </>
      )}
      <Paragraph size="$2" fontStyle="italic" textAlign="center" mt={16} mx={24}>
        {t('screens.coverageDetail.highlightsDisclaimer')}
      </Paragraph>
    </>
  );
}
