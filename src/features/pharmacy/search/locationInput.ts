import { hasDigit, isValidCityStateFormat, isValidZip } from '@core/utils/location';
import { i18n } from '@resources/i18n';

export function cityStateInputError(text: string): string | null {
  const error = (name: string) => i18n.t(`components.drugSearchLocationDialog.errors.${name}`);
  if (/^\d+$/.test(text)) return isValidZip(text) ? null : error('invalidZip');
  if (text === '' || hasDigit(text)) return error('invalidEntry');
  return isValidCityStateFormat(text) ? null : error('invalidCityState');
}
