import { useState } from 'react';

import { editPhoneNumber } from '@core/utils/phone';
import { digitsOnly } from '@core/utils/text';

import { isValidPhone } from './entryRules';

export function usePhoneEntry(stored: string) {
  const initial = editPhoneNumber(stored, stored);
  const [value, setValue] = useState(initial);
  const digits = digitsOnly(value);
  const isValid = isValidPhone(value);
  return {
    digits,
    isNewNumber: isValid && digits !== digitsOnly(initial),
    field: {
      value,
      isValid,
      onChangeText: (text: string) => setValue((previous) => editPhoneNumber(text, previous)),
    },
  };
}
