import { useTranslation } from 'react-i18next';

import { useFeaturePermission } from '@core/api/resourceHooks';
import { RowHalf } from '@ui/components/RowHalf';
import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { IdCardPicture } from '@ui/pictures/IdCardPicture';
import { PaymentPicture } from '@ui/pictures/PaymentPicture';
import { Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Pressable, type PressableProps } from '@ui/primitives/Pressable';
import { useActiveTheme } from '@ui/theme/ThemeProvider';
import { useAppDimensions } from '@ui/theme/useAppDimensions';

interface ViewOrMakePaymentProps {
  navigateToIdCard: () => void;
  navigateToPayments: () => void;
}

const tile: PressableProps = {
  flexGrow: 1,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 4,
  minHeight: 50,
  px: 4,
  py: 6,
  bg: '$cardBackground',
  borderWidth: 1,
  borderRadius: 8,
  borderColor: '$cardBorderColor',
};

/** Below this width, two tiles only fit with smaller pictures and labels. */
const minRoomyWidth = 380;

/** Shortcuts to the ID card and, for members who can pay online, to the payment portal. */
export function ViewOrMakePayment({ navigateToIdCard, navigateToPayments }: ViewOrMakePaymentProps) {
  const { t } = useTranslation();
  const canPay = useFeaturePermission('payments');
  const { isTextLarge } = useActiveTheme();
  const isCompact = useAppDimensions().width < minRoomyWidth && canPay && !isTextLarge;
  const size = isCompact ? 36 : 44;
  const picture = { width: size, height: size };
  const label = { size: isCompact ? '$2' : '$3', fontWeight: '700', flex: 1 } as const;

  return (
    <Row flexWrap="wrap" mx={20} mt={4} mb={28} gap={8}>
      <RowHalf>
        <Pressable {...tile} testID="home-id-card-btn" onPress={navigateToIdCard}>
          <IdCardPicture {...picture} />
          <Paragraph {...label} ml={canPay ? 0 : 6}>
            {t('screens.home.viewIdCard')}
          </Paragraph>
          {!canPay && (
            <Row width={32}>
              <ChevronIcon />
            </Row>
          )}
        </Pressable>
      </RowHalf>
      {canPay && (
        <RowHalf>
          <Pressable {...tile} testID="home-payment-btn" onPress={navigateToPayments}>
            <PaymentPicture {...picture} />
            <Paragraph {...label}>{t('screens.home.makePayment')}</Paragraph>
          </Pressable>
        </RowHalf>
      )}
    </Row>
  );
}
