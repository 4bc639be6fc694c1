// Formatters are cached because they are expensive to create, especially on native.
const formatters = new Map<string, Intl.NumberFormat>();

function formatterFor(options: Intl.NumberFormatOptions): Intl.NumberFormat {
  const key = JSON.stringify(options);
  const formatter = formatters.get(key) ?? new Intl.NumberFormat('en-US', options);
  formatters.set(key, formatter);
  return formatter;
}

export const numberFormat = (value: number, options: Intl.NumberFormatOptions = {}): string =>
  formatterFor(options).format(value);

/** US dollars, in both languages. */
export function numberToCurrency(amount: number | string, withCents = true): string {
  const value = Number(amount);
  const digits = withCents ? 2 : 0;
  // Avoid "-$0.00" from floating-point rounding errors.
  const isNothing = Math.abs(value) < 0.5 / 10 ** digits;
  return numberFormat(isNothing ? 0 : value, {
    style: 'currency',
    currency: 'USD',
    minimumFractionDigits: digits,
    maximumFractionDigits: digits,
  });
}

export const isIntegerString = (value: string): boolean => /^\d+$/.test(value);

export const isNumber = (value: unknown): boolean =>
  typeof value === 'number' ? !Number.isNaN(value) : typeof value === 'string' && /^\d+(\.\d+)?$/.test(value);

/** Numbers are returned unchanged, including fractions; strings are parsed only if all digits. */
export function safeParseInt(value: unknown, { invalidResult = 0 }: { invalidResult?: number } = {}): number {
  if (!value) return invalidResult;
  if (typeof value === 'number') return value;
  return typeof value === 'string' && isIntegerString(value) ? parseInt(value, 10) : invalidResult;
}

/** The fraction of a limit that is spent, from 0 to 1. */
export const spendingRatio = (spent: number, total: number): number =>
  spent >= 0 && total > 0 ? Math.min(spent / total, 1) : 0;
