import type { CoverageType } from '@core/plan/coverageType';
import type { GlossaryTerm } from '@ui/components/Glossary';

/** The glossary of each coverage type that has one, in display order. */
export const coverageTerms: Partial<Record<CoverageType, readonly GlossaryTerm[]>> = {
  dental: ['deductible', 'inNetwork', 'outOfNetwork'],
  medical: [
    'copay',
    'coinsurance',
    'deductible',
    'inNetwork',
    'lifetimeMaximum',
    'outOfNetwork',
    'outOfPocketMaximum',
    'primaryCareVisit',
    'specialist',
  ],
  prescriptionDrug: [
    'brandNameDrug',
    'genericDrug',
    'formulary',
    'nonPreferredDrug',
    'preferredDrug',
    'specialtyDrug',
  ],
};
