import type { BenefitHighlight, PrescriptionDrugCopay } from '../../src/features/plan/coverage/types';
import type { Language } from '../language.ts';
import type { TierLimits } from '../spending/limits.ts';

const dollars = (amount?: number) =>
  amount?.toLocaleString('en-US', { style: 'currency', currency: 'USD' }) ?? null;

type TierValue = (limits: TierLimits, position: number) => string | null | undefined;

const byPosition =
  (...values: string[]): TierValue =>
  (_limits, position) =>
    values[position];

const benefits: [en: string, es: string, TierValue][] = [
  ['Coinsurance', 'Coseguro', byPosition('80%', '60%', '50%')],
  ['Individual Deductible', 'Deducible individual', ({ deductible }) => dollars(deductible?.[0])],
  ['Family Deductible', 'Deducible familiar', ({ deductible }) => dollars(deductible?.[1])],
  [
    'Individual Out of Pocket Maximum',
    'Máximo individual de gastos de bolsillo',
    ({ outOfPocket }) => dollars(outOfPocket?.[0]),
  ],
  [
    'Family Out of Pocket Maximum',
    'Máximo familiar de gastos de bolsillo',
    ({ outOfPocket }) => dollars(outOfPocket?.[1]),
  ],
  ['Office Visit Copay', 'Copago por consulta', byPosition('$25.00')],
  ['Specialist Care Visit Copay', 'Copago por consulta con un especialista', byPosition('$45.00')],
  ['Virtual Visits Copay', 'Copago por consulta virtual', byPosition('$10.00')],
];

const spanishTiers: Record<string, string> = {
  'In-Network': 'Dentro de la red',
  'Out-of-Network': 'Fuera de la red',
  'Preferred Network': 'Red preferida',
};

/** Built from the plan's spending limits, so that both screens show the same amounts. */
export const benefitHighlights = (
  tiers: Record<string, TierLimits>,
  language: Language,
): BenefitHighlight[] =>
  benefits.map(([en, es, valueOf]) => ({
    name: { en, es }[language],
    tiers: Object.entries(tiers).map(([name, limits], position) => {
      const value = valueOf(limits, position) ?? null;
      return {
        name: (language === 'es' && spanishTiers[name]) || name,
        order: position + 1,
        ...(value?.endsWith('%')
          ? { percentage: value, value: '$0.00' }
          : { percentage: '    ', value: value && value.padEnd(12) }),
      };
    }),
  }));

export const copays = (language: Language): PrescriptionDrugCopay[] =>
  [
    { en: 'Generic - Retail', es: 'Genérico - Farmacia', value: '$10.00' },
    { en: 'Formulary Brand - Retail', es: 'Marca del formulario - Farmacia', value: '$35.00' },
    { en: 'Non-Formulary - Retail', es: 'Fuera del formulario - Farmacia', value: '$70.00' },
    { en: 'Generic - Mail', es: 'Genérico - Por correo', value: '$25.00' },
    { en: 'Formulary Brand - Mail', es: 'Marca del formulario - Por correo', value: '$60.00' },
    { en: 'Non-Formulary - Mail', es: 'Fuera del formulario - Por correo', value: '$100.00' },
  ].map((copay) => ({ label: copay[language], value: copay.value }));
