import { useTranslation } from 'react-i18next';

import { numberToCurrency } from '@core/utils/numbers';
import { Subheading } from '@ui/components/Subheading';
import { ExternalLinkIcon } from '@ui/icons/ExternalLinkIcon';
import { Column } from '@ui/primitives/Box';
import { Paragraph, Span } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';

import type { PricedSavingsSuggestion } from '../../../core/types/savings';
import type { PharmacyRoutes } from '../../../routes';

interface SavingsSuggestionCardProps {
  suggestion: PricedSavingsSuggestion;
  showBadge: boolean;
  /** Disabled without it. */
  ssoNavigation?: (redirectToken?: string) => void;
  category: PharmacyRoutes['SavingsOpportunities']['rxssCategory'];
  testIdSuffix: string;
}

export function SavingsSuggestionCard(props: SavingsSuggestionCardProps) {
  const { suggestion, showBadge, ssoNavigation, category, testIdSuffix } = props;
  const { t } = useTranslation();
  const explanation = t(`screens.savingsOpportunities.opportunityDescriptions.${suggestion.type}`, {
    defaultValue: '',
  });
  return (
    <Column
      testID={`savings-suggestion-${testIdSuffix}`}
      bg="$cardBackground"
      borderColor="$cardBorderColor"
      borderWidth={1}
      borderRadius={8}
      mt={showBadge ? 12 : 0}
    >
      {showBadge && (
        <Column alignSelf="flex-start" mt={-12} mx={16} px={12} py={2} borderRadius={4} bg="$secondaryBlue4">
          <Paragraph size="$2" lineHeight={20} fontWeight="700" color="$white">
            {t('screens.savingsOpportunities.badgeText')}
          </Paragraph>
        </Column>
      )}
      <Column p={16} pt={showBadge ? 8 : 16} gap={4} borderBottomWidth={1} borderColor="$cardBorderColor">
        {suggestion.description ? <Subheading level={3}>{suggestion.description}</Subheading> : null}
        {explanation ? <Paragraph size="$3">{explanation}</Paragraph> : null}
        <Paragraph textAlign="right" lineHeight={28} mt={4}>
          {category === 'recommendations'
            ? t('screens.savingsOpportunities.asLowAs')
            : t('screens.savingsOpportunities.saveUpTo')}{' '}
          <Span fontSize={20} fontWeight="700" color="$transactionCreditAmount">
            {numberToCurrency(suggestion.savingsPrice)}
          </Span>
        </Paragraph>
      </Column>
      <Pressable
        role="link"
        flexDirection="row"
        alignItems="center"
        justifyContent="center"
        gap={8}
        px={16}
        py={12}
        opacity={ssoNavigation ? 1 : 0.5}
        disabled={!ssoNavigation}
        onPress={() => ssoNavigation?.(suggestion.redirectToken)}
      >
        <Paragraph size="$3" fontWeight="700" color="$buttonColor" flexShrink={1}>
          {t('screens.savingsOpportunities.savingsLink')}
        </Paragraph>
        <ExternalLinkIcon size={18} />
      </Pressable>
    </Column>
  );
}
