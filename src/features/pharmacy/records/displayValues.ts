import { numberToCurrency } from '@core/utils/numbers';
import { i18n } from '@resources/i18n';

/** "N/A" in the app's language. */
export const notAvailable = (): string => i18n.t('screens.drugDetails.notAvailable');

/** "20mg". A strength without a unit would mislead, so both are required. */
export const dosageOf = (drug?: { dosageStrength?: string; drugStrengthUnit?: string } | null): string =>
  drug?.dosageStrength && drug.drugStrengthUnit
    ? drug.dosageStrength + drug.drugStrengthUnit
    : notAvailable();

export const dollarsOf = (amount?: number): string =>
  amount === undefined ? notAvailable() : numberToCurrency(amount);
