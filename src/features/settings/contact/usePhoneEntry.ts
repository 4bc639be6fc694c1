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
    // If only the response to a save was lost, the new number is already stored. The member can save it again, or the
    // initial one.
    isNewNumber: isValid && [initial, current].some((number) => digits !== digitsOnly(number)),
    field: {
      value,
      isValid,
      onChangeText: (text: string) => setValue((previous) => editPhoneNumber(text, previous)),
    },
  };
}
