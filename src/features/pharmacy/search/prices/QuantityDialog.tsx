import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { digitsOnly } from '@core/utils/text';
import { Dialog } from '@ui/components/Dialog';

import { parseQuantity } from '../quantity';

interface QuantityDialogProps {
  isVisible: boolean;
  onCancelPress: () => void;
  onQuantityChange: (quantity: number) => void;
}

export function QuantityDialog({ isVisible, onCancelPress, onQuantityChange }: QuantityDialogProps) {
  const { t } = useTranslation();
  const [text, setText] = useState('');
  const [hasError, setHasError] = useState(false);

  const clear = () => {
    setText('');
    setHasError(false);
  };
  const cancel = () => {
    onCancelPress();
    clear();
  };
  const apply = () => {
    const quantity = parseQuantity(text);
    if (quantity === undefined) return setHasError(true);
    onQuantityChange(quantity);
    clear();
  };

  return (
    <Dialog
      isVisible={isVisible}
      title={t('components.comparePriceDrugSummary.quantityDialog.title')}
      description={t('components.comparePriceDrugSummary.quantityDialog.description')}
      hasError={hasError}
      errorMessage={t('components.comparePriceDrugSummary.quantityDialog.error.invalidInput')}
      input={{
        value: text,
        inputMode: 'numeric',
        onChangeText: (next) => setText(digitsOnly(next)),
        onSubmitEditing: apply,
      }}
      buttons={[
        {
          label: t('components.comparePriceDrugSummary.quantityDialog.button.cancel'),
          redTextLabel: true,
          onPress: cancel,
        },
        { label: t('components.comparePriceDrugSummary.quantityDialog.button.apply'), onPress: apply },
      ]}
    />
  );
}
