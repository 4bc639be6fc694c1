const restrictedTerms =
  /SYS|LOG|TSO|PAS|NEW|NET|ROS|SIGN|VTAM|DEMO|ASDF|BASIC|FOCUS|CADAM|VALID|GAME|APPL|QWER|QUILLON|VELORIN/i;

export const regexLength = (password: string): boolean => /^.{8,64}$/.test(password);
export const regexUpperCase = (password: string): boolean => /[a-z]/.test(password) && /[A-Z]/.test(password);
export const regexNumbers = (password: string): boolean => /\d/.test(password);

/** True if the rule is broken: there are more than five digits in a row. */
export const regexFiveConsecutiveNumbers = (password: string): boolean => /\d{6}/.test(password);

/** True if the rule is broken. Terms also match inside words. */
export const regexRestrictedTerms = (password: string): boolean => restrictedTerms.test(password);

/** Whether the codes of three adjacent characters differ by `step` each, ignoring case. */
function hasRun(password: string, step: number): boolean {
  const codes = password
    .toLowerCase()
    .split('')
    .map((character) => character.charCodeAt(0));
  return codes.some(
    (code, index) => codes[index + 1] === code + step && codes[index + 2] === code + 2 * step,
  );
}

export const validateNonSequentialCharacters = (password: string): boolean =>
  !hasRun(password, 1) && !hasRun(password, -1);

export const validateNonRepeatingCharacters = (password: string): boolean => !hasRun(password, 0);

export const isNewPasswordMatchingCurrent = (currentPassword: string, newPassword: string): boolean =>
  newPassword !== '' && newPassword === currentPassword;

/** HTTP clients trim header values and drop what isn't printable Latin-1, which would send another password. */
export const canSendInHeader = (password: string): boolean => !/^ | $|[^\x20-\x7e\xa0-\xff]/.test(password);

/** Marks the current password field instead of adding a row. */
export const INVALID_CREDENTIALS = 'INVALID_CREDENTIALS';
export const CHARS_NOT_ALLOWED = 'CHARS_NOT_ALLOWED';

/** The translation key for each of the server's error codes. */
export const passwordValidationErrors = new Map([
  ['SEQ_CHARS_NOT_ALLOWED', 'screens.account.passwordSettings.validationErrors.sequential'],
  ['REPEATED_CHARS_NOT_ALLOWED', 'screens.account.passwordSettings.validationErrors.sequential'],
  ['IS_NEW', 'screens.account.passwordSettings.validationErrors.isNew'],
  ['WEEK_DAY_ABBREVIATIONS', 'screens.account.passwordSettings.validationErrors.commonTerms'],
  ['MONTH_ABBREVIATIONS', 'screens.account.passwordSettings.validationErrors.commonTerms'],
  [CHARS_NOT_ALLOWED, 'screens.account.passwordSettings.validationErrors.charactersNotAllowed'],
  ['CANNOT_CONTAIN_OTHERS', 'screens.account.passwordSettings.validationErrors.cannotContainOthers'],
]);
