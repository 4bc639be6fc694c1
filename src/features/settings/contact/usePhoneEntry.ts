import { useState } from 'react';

import { editPhoneNumber } from '@core/utils/phone';
import { digitsOnly } from '@core/utils/text';

import { isValidPhone } from './entryRules';

export function usePhoneEntry(stored: string) {
  const current = editPhoneNumber(stored, stored);
  const [initial] = useState(current);
  const [value, setValue] = useState(initial);
  const digits = digitsOnly(value);
  const isValid = isValidPhone(value);
  return {
    digits,
    // A save whose response was lost changes the stored number. It can be sent again, or undone.
    isNewNumber: isValid && [initial, current].some((number) => digits !== digitsOnly(number)),
    field: {
      value,
      isValid,
      onChangeText: (text: string) => setValue((previous) => editPhoneNumber(text, previous)),
    },
  };
}
