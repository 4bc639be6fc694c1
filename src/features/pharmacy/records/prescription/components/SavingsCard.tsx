import { useTranslation } from 'react-i18next';

import { Button } from '@ui/components/Button';
import { Column } from '@ui/primitives/Box';
import { Paragraph, Span } from '@ui/primitives/Paragraph';

export function SavingsCard({ savingsAmount, onPress }: { savingsAmount: string; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Column testID="prescription-savings-card" bg="$secondaryBlue4" borderRadius={8} p={16} mt={12} gap={12}>
      <Paragraph color="$white" textAlign="center">
        {t('screens.pharmacyRxDetails.savings.saveUpTo')} <Span fontWeight="700">{savingsAmount}</Span>{' '}
        {t('screens.pharmacyRxDetails.savings.onThisPrescription')}
      </Paragraph>
      <Button
        variant="quaternary"
        buttonText={t('screens.pharmacyRxDetails.savings.button')}
        onPress={onPress}
      />
    </Column>
  );
}
