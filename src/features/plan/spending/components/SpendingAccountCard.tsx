import { useTranslation } from 'react-i18next';

import { numberToCurrency } from '@core/utils/numbers';
import { Card } from '@ui/components/Card';
import { FirstLineIcon } from '@ui/components/FirstLineIcon';
import { Skeleton } from '@ui/components/Skeleton';
import { Subheading } from '@ui/components/Subheading';
import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph, Span } from '@ui/primitives/Paragraph';
import { useIsDarkMode } from '@ui/theme/ThemeProvider';

import { MoneyCardIcon } from './MoneyCardIcon';

interface SpendingAccountCardProps {
  /** US dollars. */
  amount: number;
  title: string;
  onPress: () => void;
  testID?: string;
}

/** Laid out like a `NudgeCard`, because the claims tab shows both in one column. */
export function SpendingAccountCard({ amount, title, onPress, testID }: SpendingAccountCardProps) {
  const { t } = useTranslation();
  const isDarkMode = useIsDarkMode();
  return (
    <Card
      testID={testID}
      onPress={onPress}
      containerStackProps={{ marginHorizontal: 0, paddingHorizontal: 12, paddingVertical: 12 }}
    >
      <Row gap={8}>
        <Column width={24}>
          <FirstLineIcon lineHeight={20}>
            <MoneyCardIcon isDarkMode={isDarkMode} />
          </FirstLineIcon>
        </Column>
        <Column flex={1} gap={4}>
          <Skeleton>
            <Subheading fontSize={14} lineHeight={20}>
              {title}
            </Subheading>
          </Skeleton>
          <Skeleton width="85%">
            <Paragraph size="$3">
              {t('screens.home.availableBalance')}: <Span fontWeight="700">{numberToCurrency(amount)}</Span>
            </Paragraph>
          </Skeleton>
        </Column>
        <Column justifyContent="center">
          <ChevronIcon color="$buttonColor" />
        </Column>
      </Row>
    </Card>
  );
}
