import { i18n } from '@resources/i18n';

import { hasDigit, isValidCityStateFormat, isValidZip } from './location';

/** Kept out of `location.ts`, which loads at start-up, before these texts are registered. */
export function cityStateInputError(text: string): string | null {
  const error = (name: string) => i18n.t(`components.drugSearchLocationDialog.errors.${name}`);
  if (/^\d+$/.test(text)) return isValidZip(text) ? null : error('invalidZip');
  if (text === '' || hasDigit(text)) return error('invalidEntry');
  return isValidCityStateFormat(text) ? null : error('invalidCityState');
}
