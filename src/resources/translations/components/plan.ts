/*
 * Holds the English and Spanish labels of the coverage card and the spending tiers.
 */
import type { TextTree } from '../texts';

/**
 * `progress` takes `spent` and `limit` as interpolation values, not from the sibling labels with
 * those names: 200 and 500 give "200 of 500".
 */
export const planComponentTexts = {
  coverageCard: {
    effectiveDate: { en: 'Effective Date', es: 'Fecha de vigencia' },
    planType: { en: 'Plan Type', es: 'Tipo de plan' },
  },
  spendSummaryCardTier: {
    limit: { en: 'yearly limit', es: 'límite anual' },
    spent: { en: 'covered', es: 'monto gastado' },
    remaining: { en: 'remaining', es: 'restante' },
    // The text alternative of a progress bar or ring.
    progress: { en: '{{spent}} of {{limit}}', es: '{{spent}} de {{limit}}' },
    family: { en: 'Family', es: 'Familia' },
    birthdate: { en: 'Birthdate', es: 'Fecha de nacimiento' },
  },
} satisfies TextTree;
