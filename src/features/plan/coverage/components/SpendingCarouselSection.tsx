import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { LeftAlignCarouselImpl } from '@ui/components/LeftAlignCarousel';
import { Link } from '@ui/components/Link';
import { SpreadRow } from '@ui/components/SpreadRow';
import { Column } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';

import { SpendSummaryCard } from '../../spending/components/SpendSummaryCard';
import { SpendSummaryCardTier } from '../../spending/components/SpendSummaryCardTier';
import type { UICoverageSpendingCard } from '../../spending/coverageCards';
import {
  calculateSpendingCardCarouselHeight,
  determineSpendCardTitleTranslationKey,
} from '../spendingCarousel';

const maxCards = 6;
const maxTiers = 3;

/** One member's limits in one network tier. */
export function CoverageSpendCard({ spendCard: { title, tiers } }: { spendCard: UICoverageSpendingCard }) {
  const { t } = useTranslation();
  const titleKey = determineSpendCardTitleTranslationKey(title);
  return (
    <SpendSummaryCard
      title={`${t('screens.coverageDetail.spendCard.individual')} ${titleKey ? t(titleKey) : title}`}
      titleProps={{ level: 3 }}
    >
      {tiers.slice(0, maxTiers).map(({ spendingCategoryKey, ...amounts }, index) => (
        <SpendSummaryCardTier
          key={index}
          {...amounts}
          mt={10}
          headerContent={
            <Paragraph fontWeight="700">
              {t(`screens.coverageDetail.spendCard.tierHeading.${spendingCategoryKey}`)}
            </Paragraph>
          }
        />
      ))}
    </SpendSummaryCard>
  );
}

export function SpendingHeaderSection({
  title,
  onSeeAllPress,
}: {
  title: string;
  onSeeAllPress: () => void;
}) {
  const { t } = useTranslation();
  return (
    <SpreadRow alignItems="center" columnGap={16} mt={48} mb={16} mx={16}>
      <Heading flexShrink={1}>{title}</Heading>
      <Link fontSize={16} fontWeight="700" onPress={onSeeAllPress}>
        {t('screens.coverageDetail.seeAll')}
      </Link>
    </SpreadRow>
  );
}

interface SpendingCarouselSectionProps {
  cards: readonly UICoverageSpendingCard[];
  headerContent: ReactNode;
}

export function SpendingCarouselSection({ cards, headerContent }: SpendingCarouselSectionProps) {
  if (cards.length === 0) return null;
  return (
    // The space above the header overlaps the previous section's page buttons.
    <Column testID="spending-carousel-section-container" pointerEvents="box-none">
      {headerContent}
      {cards.length === 1 ? (
        <Column mx={16}>
          <CoverageSpendCard spendCard={cards[0]} />
        </Column>
      ) : (
        <LeftAlignCarouselImpl
          data={cards.slice(0, maxCards)}
          renderItem={({ item }) => <CoverageSpendCard spendCard={item} />}
          initialDynamicHeight={calculateSpendingCardCarouselHeight(cards)}
          // The page indicator already leaves room above the next section.
          containerStackProps={{ mb: -24 }}
        />
      )}
    </Column>
  );
}
