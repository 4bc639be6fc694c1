import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import type { PasswordValidationItemProps } from './PasswordValidationItem';
import { useChangePasswordStore } from './changePasswordStore';
import {
  canSendInHeader,
  CHARS_NOT_ALLOWED,
  INVALID_CREDENTIALS,
  isNewPasswordMatchingCurrent,
  passwordValidationErrors,
  regexFiveConsecutiveNumbers,
  regexLength,
  regexNumbers,
  regexRestrictedTerms,
  regexUpperCase,
  validateNonRepeatingCharacters,
  validateNonSequentialCharacters,
} from './passwordRules';

export function usePasswordValidation(newPassword: string, currentPassword: string) {
  const { t } = useTranslation();
  const codes = useChangePasswordStore((state) => state.validationErrors).map(({ code }) => code);

  // Outlives the server's codes, which an edit of the new password clears.
  const [currentPasswordInvalid, setIsCurrentPasswordInvalid] = useState(false);
  if (!currentPasswordInvalid && codes.includes(INVALID_CREDENTIALS)) setIsCurrentPasswordInvalid(true);

  const broken: PasswordValidationItemProps[] = [
    {
      validationFailed: regexRestrictedTerms(newPassword),
      validationText: `${t('screens.account.passwordSettings.notSuggestRestrict')}\n`,
      validationSubText: t('screens.account.passwordSettings.notSuggestTerms'),
      testID: 'password-check-restricted-terms',
    },
    {
      validationFailed: isNewPasswordMatchingCurrent(currentPassword, newPassword),
      validationText: t('screens.account.passwordSettings.cannotBePreviousPassword'),
      testID: 'password-check-same-as-current',
    },
    {
      validationFailed:
        !validateNonSequentialCharacters(newPassword) || !validateNonRepeatingCharacters(newPassword),
      validationText: t('screens.account.passwordSettings.validationErrors.sequential'),
      testID: 'password-check-sequential-repeating-characters',
    },
    {
      validationFailed: regexFiveConsecutiveNumbers(newPassword),
      validationText: t('screens.account.passwordSettings.notSuggestNumeric'),
      testID: 'password-check-five-consecutive-numbers',
    },
  ].filter(({ validationFailed }) => validationFailed);

  // Several codes share a text.
  const serverKeys = new Set(codes.flatMap((code) => passwordValidationErrors.get(code) ?? []));
  const refused = [...serverKeys].map((key) => ({ validationFailed: true, validationText: t(key) }));

  const required = [
    {
      validationPassed: regexLength(newPassword),
      validationText: t('screens.account.passwordSettings.suggestLength'),
      testID: 'password-length-check',
    },
    {
      validationPassed: regexUpperCase(newPassword),
      validationText: t('screens.account.passwordSettings.suggestCase'),
    },
    {
      validationPassed: regexNumbers(newPassword),
      validationText: t('screens.account.passwordSettings.suggestNumeric'),
    },
  ];

  const currentPasswordError = () => {
    if (currentPasswordInvalid)
      return t('screens.account.passwordSettings.validationErrors.currentPasswordInvalid');
    if (!codes.includes(CHARS_NOT_ALLOWED) || canSendInHeader(currentPassword)) return undefined;
    return t('screens.account.passwordSettings.validationErrors.charactersNotAllowed');
  };

  return {
    isNewPasswordValid: broken.length === 0 && required.every(({ validationPassed }) => validationPassed),
    newPasswordValidationMessages: [...broken, ...refused, ...required] as PasswordValidationItemProps[],
    newPasswordHasErrors: newPassword !== '' && currentPassword !== '' && broken.length + codes.length > 0,
    currentPasswordInvalid,
    setIsCurrentPasswordInvalid,
    currentPasswordError: currentPasswordError(),
  };
}
