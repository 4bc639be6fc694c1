import { useId, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { digitsOnly } from '@core/utils/text';
import { Button } from '@ui/components/Button';
import { FieldError } from '@ui/components/field/FieldError';
import { InputFrame } from '@ui/components/field/InputFrame';
import { errorProps } from '@ui/components/field/errorProps';
import { Column, Row } from '@ui/primitives/Box';
import { Heading, Span } from '@ui/primitives/Paragraph';

import { parseQuantity } from '../quantity';

interface QuantityFormProps {
  /** The quantity that the shown prices are for, if it is known. */
  quantity?: number;
  disabled?: boolean;
  onUpdate: (quantity: number) => void;
}

export function QuantityForm({ quantity, disabled = false, onUpdate }: QuantityFormProps) {
  const { t } = useTranslation();
  const errorId = useId();
  const [text, setText] = useState(String(quantity ?? ''));
  // The recommended quantity may be a fraction.
  const typed = text === String(quantity) ? quantity : parseQuantity(text);
  const canUpdate = !disabled && typed !== undefined && typed !== quantity;
  const error = text !== '' && typed === undefined ? t('screens.drugDetails.quantityError') : undefined;
  const update = () => {
    if (canUpdate) onUpdate(typed);
  };

  return (
    <>
      <Heading>
        {t('screens.drugDetails.quantity')}{' '}
        <Span fontSize={14} fontWeight="400">{`(${t('screens.drugDetails.per30Days')})`}</Span>
      </Heading>
      <Column>
        <Row gap={12} alignItems="center">
          <Column width={110} opacity={disabled ? 0.5 : 1}>
            <InputFrame
              testID="drug-quantity-input"
              aria-label={t('screens.drugDetails.quantity')}
              aria-disabled={disabled}
              {...errorProps(error, errorId)}
              editable={!disabled}
              inputMode="numeric"
              borderColor={error ? '$colorError' : '$color.gray4'}
              value={text}
              onChangeText={(next) => setText(digitsOnly(next))}
              onSubmitEditing={update}
            />
          </Column>
          <Button
            variant="secondary"
            buttonText={t('screens.drugDetails.update')}
            disabled={!canUpdate}
            onPress={update}
          />
        </Row>
        <FieldError id={errorId} message={error} />
      </Column>
    </>
  );
}
