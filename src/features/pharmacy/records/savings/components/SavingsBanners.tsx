import { useTranslation } from 'react-i18next';

import { Button } from '@ui/components/Button';
import { SpreadRow } from '@ui/components/SpreadRow';
import { ExternalLinkIcon } from '@ui/icons/ExternalLinkIcon';
import { type BoxProps, Column, Row } from '@ui/primitives/Box';
import { Paragraph, Span } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';
import { useActiveTheme } from '@ui/theme/ThemeProvider';
import { useTextScale } from '@ui/theme/textScale';
import { useAppDimensions } from '@ui/theme/useAppDimensions';

import { CashAndPillPicture } from './CashAndPillPicture';

const banner: BoxProps = { bg: '$secondaryBlue4', borderRadius: 16, mx: 20, mt: 20 };

interface BannerProps {
  /** A formatted dollar amount. */
  savingsAmount: string;
  /** Disabled without it. */
  onPress?: () => void;
}

/** The member's total savings on the pharmacy landing. */
export function SavingsBanner({ savingsAmount, onPress }: BannerProps) {
  const { t } = useTranslation();
  const { isTextLarge } = useActiveTheme();
  // The picture with its gap. Large text goes below it instead.
  const besideAmount = isTextLarge ? 0 : 96;
  // An amount must not wrap. A digit is about 0.6 times as wide as its font size.
  const room = (useAppDimensions().width - 80 - besideAmount) / useTextScale();
  const amountSize = Math.min(36, room / (0.6 * savingsAmount.length));
  return (
    <Column testID="savings-banner" {...banner} p={20} gap={16}>
      <Row
        flexDirection={isTextLarge ? 'column' : 'row'}
        alignItems="center"
        justifyContent="center"
        gap={16}
      >
        <CashAndPillPicture size={80} />
        <Column flexShrink={1} accessible>
          <Paragraph color="$textLight">
            {t('components.rxssSavings.youCan')}
            <Span fontWeight="700">{t('components.rxssSavings.saveUpTo')}</Span>
          </Paragraph>
          <Paragraph color="$textLight" fontSize={amountSize} lineHeight={44} fontWeight="700">
            {savingsAmount}
          </Paragraph>
          <Paragraph color="$textLight">{t('components.rxssSavings.inRxSavings')}</Paragraph>
        </Column>
      </Row>
      <Button
        variant="secondary"
        buttonText={t('components.rxssSavings.savingsBannerButton')}
        iconAfter={<ExternalLinkIcon size={18} color="$rxssButtonColor" />}
        style={{
          color: '$rxssButtonColor',
          borderColor: '$rxssButtonColor',
          backgroundColor: '$rxssButtonBackgroundColor',
        }}
        opacity={onPress ? 1 : 0.5}
        disabled={!onPress}
        onPress={onPress}
      />
    </Column>
  );
}

/** A bar at the top of the landing once the large banner has scrolled away. */
export function MiniSavingsBanner({ savingsAmount, onPress }: BannerProps) {
  const { t } = useTranslation();
  return (
    <SpreadRow testID="mini-savings-banner" bg="$secondaryBlue4" px={20} alignItems="center">
      <Paragraph size="$3" color="$textLight" flexShrink={1} py={8}>
        {t('components.rxssSavings.miniBannerHeader')} <Span fontWeight="700">{savingsAmount}</Span>
      </Paragraph>
      <Pressable
        role="link"
        flexDirection="row"
        alignItems="center"
        gap={4}
        minHeight={44}
        opacity={onPress ? 1 : 0.5}
        disabled={!onPress}
        onPress={onPress}
      >
        <Paragraph size="$3" color="$textLight" textDecorationLine="underline">
          {t('components.rxssSavings.miniBannerButton')}
        </Paragraph>
        <ExternalLinkIcon size={16} color="$textLight" />
      </Pressable>
    </SpreadRow>
  );
}

/** Shown while the savings service has no total yet. */
export function CheckingSavingsBanner() {
  const { t } = useTranslation();
  return (
    <Row testID="checking-savings-banner" {...banner} p={20} gap={16} alignItems="center">
      <CashAndPillPicture size={56} />
      <Paragraph size="$3" color="$textLight" flex={1}>
        {t('components.rxssSavings.loadingDescription')}
      </Paragraph>
    </Row>
  );
}
