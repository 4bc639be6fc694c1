import { useTranslation } from 'react-i18next';

import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LoadingScreen } from '@ui/components/LoadingScreen';
import { SavingsEmptyPicture } from '@ui/pictures/SavingsEmptyPicture';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { useSavingsSignOn } from '../../../core/signOn';
import type { PricedSavingsSuggestion } from '../../../core/types/savings';
import type { PharmacyRoutes } from '../../../routes';

import { SavingsSuggestionCard } from './SavingsSuggestionCard';

export function SavingsOpportunitiesEmptyState() {
  const { t } = useTranslation();
  return (
    <ErrorScreen
      image={<SavingsEmptyPicture width={100} height={112} />}
      imageBottomSpacing={24}
      heading={t('screens.savingsOpportunities.empty.heading')}
      text={t('screens.savingsOpportunities.empty.message')}
    />
  );
}

interface SavingsSuggestionsProps {
  category: PharmacyRoutes['SavingsOpportunities']['rxssCategory'];
  /** The best one first. */
  suggestions: readonly PricedSavingsSuggestion[];
  /** Whether the service knows of any savings, including those that lack an amount. */
  hasFoundSavings: boolean;
  isLoading: boolean;
  hasError: boolean;
  onRetry?: () => void;
}

export function SavingsSuggestions({
  category,
  suggestions,
  hasFoundSavings,
  isLoading,
  hasError,
  onRetry,
}: SavingsSuggestionsProps) {
  const { t } = useTranslation();
  const openSavings = useSavingsSignOn();
  if (isLoading) return <LoadingScreen />;
  const isEmpty = suggestions.length === 0;
  if (hasError || (isEmpty && hasFoundSavings)) return <ErrorScreen onRetry={onRetry} />;
  if (isEmpty) return <SavingsOpportunitiesEmptyState />;
  return (
    <Column p={20} gap={16}>
      <Paragraph size="$3">{t('screens.savingsOpportunities.description')}</Paragraph>
      {suggestions.map((suggestion, index) => (
        <SavingsSuggestionCard
          key={index}
          {...{ suggestion, category }}
          showBadge={index === 0}
          ssoNavigation={openSavings}
          testIdSuffix={`${suggestion.type}-${index}`}
        />
      ))}
      <Paragraph size="$2">{t('screens.savingsOpportunities.disclaimer')}</Paragraph>
    </Column>
  );
}
