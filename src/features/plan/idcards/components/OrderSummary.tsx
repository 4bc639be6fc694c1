import { useTranslation } from 'react-i18next';

import { textOf } from '@core/api/normalize';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Separator } from '@ui/primitives/Separator';

import type { OrderIdCardDisplayData } from '../useOrderIdCardDisplayData';

const Entry = ({ label, values }: { label: string; values: readonly (string | undefined)[] }) => (
  <Column>
    <Paragraph>{label}</Paragraph>
    {values.map((value, index) => (
      <Paragraph key={index} fontWeight="700">
        {value}
      </Paragraph>
    ))}
  </Column>
);

/** Who gets which cards, and where they are mailed. */
export function OrderSummary({ orderFor, cards, address, canOrder }: OrderIdCardDisplayData) {
  const { t } = useTranslation();
  return (
    <Column
      testID="order-id-info"
      aria-disabled={!canOrder}
      opacity={canOrder ? 1 : 0.7}
      gap={16}
      p={16}
      bg="$cardBackground"
      borderWidth={1}
      borderColor="$cardBorderColor"
      borderRadius={8}
    >
      <Entry label={t('screens.orderIdCards.orderFor')} values={[textOf(orderFor?.name)]} />
      <Entry label={t('screens.orderIdCards.idCardTypes')} values={cards} />
      <Entry label={t('screens.orderIdCards.primaryAddress')} values={[address]} />
      <Separator />
      <Column>
        <Paragraph size="$3" fontWeight="700">
          {t('screens.orderIdCards.updateAddressHelp')}
        </Paragraph>
        <Paragraph size="$3">{t('screens.orderIdCards.updateAddressInfo')}</Paragraph>
      </Column>
    </Column>
  );
}
