import type { DrugPriceEntry } from '../../core/types/drugs';

export const hasRequirements = ({ quantityLimit, priorauth, stepTherapy }: DrugPriceEntry): boolean =>
  Boolean(quantityLimit || priorauth || stepTherapy);

const requirements = ['priorauth', 'stepTherapy', 'quantityLimit'] as const;

/** The reviews that a doctor must request, in display order. Requirements don't apply to an uncovered drug. */
export const reviewsFor = (drug: DrugPriceEntry): ('exception' | (typeof requirements)[number])[] =>
  drug.covered ? requirements.filter((name) => drug[name]) : ['exception'];
