import { numberToCurrency } from '@core/utils/numbers';

import { NOT_AVAILABLE } from '../core/constants';

/** "20mg". A strength without a unit would mislead, so both are required. */
export const dosageOf = (
  drug?: { dosageStrength?: string; drugStrengthUnit?: string } | null,
  missing = NOT_AVAILABLE,
): string =>
  drug?.dosageStrength && drug.drugStrengthUnit ? drug.dosageStrength + drug.drugStrengthUnit : missing;

export const dollarsOf = (amount?: number): string =>
  amount === undefined ? NOT_AVAILABLE : numberToCurrency(amount);
