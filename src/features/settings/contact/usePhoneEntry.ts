import { useState } from 'react';

import { formatPhoneNumber } from '@core/utils/phone';
import { digitsOnly } from '@core/utils/text';

import { isValidPhone } from './entryRules';

export function usePhoneEntry(stored: string) {
  const [value, onChangeText] = useState(() => formatPhoneNumber(stored));
  const digits = digitsOnly(value);
  const isValid = isValidPhone(value);
  return {
    digits,
    isNewNumber: isValid && digits !== digitsOnly(stored),
    field: { value, onChangeText, isValid },
  };
}
