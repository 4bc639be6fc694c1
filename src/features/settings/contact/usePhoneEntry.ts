import { useState } from 'react';

import { formatPhoneNumber } from '@core/utils/phone';

import { digitsOf, isValidPhone } from './entryRules';

export function usePhoneEntry(stored: string) {
  const [value, onChangeText] = useState(() => formatPhoneNumber(stored));
  const digits = digitsOf(value);
  const isValid = isValidPhone(value);
  return {
    digits,
    isNewNumber: isValid && digits !== digitsOf(stored),
    field: { value, onChangeText, isValid },
  };
}
