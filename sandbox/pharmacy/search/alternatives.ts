import { drugs, type Drug } from './drugs.ts';

const ingredientOf = ({ generic, product }: Drug) => generic ?? product;

const alternative = (alternativeType: 'Generic' | 'Therapeutic') => (drug: Drug) => ({
  alternativeType,
  displayName: `${drug.product}*${drug.strength} ${drug.form}`,
  identifiers: { ndc: drug.ndc },
  formulary: drug.tier ? { formularyTier: String(drug.tier) } : undefined,
  utilizationManagementApplies: Boolean(drug.quantityLimit || drug.priorauth || drug.stepTherapy),
});

/** The covered drugs that could replace this one: a brand's generics, and other ingredients of its class. */
export function alternativesOf(drug: Drug) {
  const candidates = drugs.filter((other) => other.drugClass === drug.drugClass && !other.notCovered);
  const generics = candidates.filter(({ product }) => product === drug.generic);
  const others = candidates.filter((other) => ingredientOf(other) !== ingredientOf(drug));
  return {
    drugsInNetwork: [
      { drugs: generics.map(alternative('Generic')) },
      { drugs: others.map(alternative('Therapeutic')) },
    ],
  };
}
