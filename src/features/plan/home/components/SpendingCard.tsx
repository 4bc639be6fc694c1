import { use } from 'react';
import { useTranslation } from 'react-i18next';

import { numberToCurrency, spendingRatio } from '@core/utils/numbers';
import { BaseSkeleton } from '@ui/components/BaseSkeleton';
import { Skeleton } from '@ui/components/Skeleton';
import { SkeletonContext } from '@ui/components/SkeletonContext';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';
import { useTextScale } from '@ui/theme/textScale';

import { ProgressRing } from './ProgressRing';

interface SpendingCardProps {
  title: string;
  amountSpent: number;
  totalAmount: number;
  /** The color of the ring's track. */
  progressColor: string;
  progressStartingColor: string;
  progressEndingColor: string;
  /** At the ring's full size. */
  strokeWidth?: number;
  /** The ring grows with the text, up to this width. */
  width: number;
  onPress?: () => void;
}

const fullRingSize = 152;
const padding = 12;

const frame = {
  testID: 'spending-card',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 12,
  px: padding,
  pt: 12,
  pb: 16,
  bg: '$cardBackground',
  borderWidth: 1,
  borderRadius: 8,
  borderColor: '$cardBorderColor',
} as const;

const RingSkeleton = ({ size }: { size: number }) => (
  <Column alignItems="center" justifyContent="center">
    <BaseSkeleton width={size} height={size} radius="round" />
    <Column
      position="absolute"
      width={size - 20}
      height={size - 20}
      borderRadius={size}
      alignItems="center"
      justifyContent="center"
      gap={8}
      bg="$cardBackground"
    >
      <BaseSkeleton width="60%" height={8} />
      <BaseSkeleton width="40%" height={8} />
    </Column>
  </Column>
);

/** How much of one limit is spent. */
export function SpendingCard({
  title,
  amountSpent,
  totalAmount,
  progressColor,
  progressStartingColor,
  progressEndingColor,
  strokeWidth = 12,
  width,
  onPress,
}: SpendingCardProps) {
  const { t } = useTranslation();
  const { isLoading } = use(SkeletonContext);
  const textScale = useTextScale();
  const size = Math.min(fullRingSize * textScale, width - 2 * (padding + frame.borderWidth));
  const scale = size / fullRingSize;
  const spent = numberToCurrency(amountSpent);
  const limit = numberToCurrency(totalAmount, false);
  // The text has to fit inside the ring, so it follows the ring's size.
  const amount = { fontSize: (16 * scale) / textScale };

  const content = (
    <>
      <Skeleton maxWidth="100%">
        <Paragraph size="$3" fontWeight="700" textAlign="center" minHeight={40} maxWidth="100%">
          {title}
        </Paragraph>
      </Skeleton>
      {isLoading ? (
        <RingSkeleton size={size} />
      ) : (
        <ProgressRing
          ratio={spendingRatio(amountSpent, totalAmount)}
          size={size}
          strokeWidth={strokeWidth * scale}
          trackColor={progressColor}
          startColor={progressStartingColor}
          endColor={progressEndingColor}
        >
          <Paragraph {...amount} fontWeight="700">
            {spent}/
          </Paragraph>
          <Paragraph {...amount}>{limit}</Paragraph>
        </ProgressRing>
      )}
    </>
  );

  return onPress && !isLoading ? (
    <Pressable
      {...frame}
      width={width}
      aria-label={`${title}: ${t('components.spendSummaryCardTier.progress', { spent, limit })}`}
      onPress={onPress}
    >
      {content}
    </Pressable>
  ) : (
    <Column {...frame} width={width}>
      {content}
    </Column>
  );
}
