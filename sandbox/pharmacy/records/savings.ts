import type {
  RxssMemberSavings,
  RxssSavingsSummary,
} from '../../../src/features/pharmacy/core/types/savings';
import { roundToCents } from '../../format.ts';
import type { Language } from '../../language.ts';
import type { Localized, Person } from '../../members/types.ts';
import type { Drug } from '../search/drugs.ts';
import { cheapestShare, homeDeliveryShare } from '../search/prices.ts';

import { copayOf, type PharmacyRecords } from './records.ts';

interface Way {
  type: string;
  title: Localized;
  appliesTo: (drug: Drug) => boolean;
  /** The share of the copay that the member still pays. */
  share: (drug: Drug) => number;
}

const ways: Way[] = [
  {
    type: 'MO',
    title: { en: 'Home Delivery', es: 'Entrega a domicilio' },
    appliesTo: (drug) => copayOf(drug) > 10 && !drug.specialty,
    share: () => homeDeliveryShare,
  },
  {
    type: 'GS',
    title: { en: 'Generic Substitution', es: 'Sustitución por genérico' },
    appliesTo: ({ generic }) => !!generic,
    share: () => 0.14,
  },
  {
    type: 'TA',
    title: { en: 'Therapeutic Alternative', es: 'Alternativa terapéutica' },
    appliesTo: ({ stepTherapy }) => !!stepTherapy,
    share: () => 0.5,
  },
  {
    type: 'MC',
    title: { en: 'Manufacturer Card', es: 'Tarjeta del fabricante' },
    appliesTo: ({ specialty }) => !!specialty,
    share: () => 0.3,
  },
  {
    type: 'PS',
    title: { en: 'Pharmacy Change', es: 'Cambio de farmacia' },
    appliesTo: (drug) => drug.drugClass === 'cholesterol' && cheapestShare(drug) < 1,
    share: cheapestShare,
  },
];

export const productIdOf = ({ ndc }: Pick<Drug, 'ndc'>) => `P${ndc.slice(3, 9)}`;

const suggestionIdOf = ({ type }: Way) => `suggestion-${type}`;

const suggestionsOf = (drugs: readonly Drug[], language: Language) =>
  ways
    .filter((way) => drugs.some(way.appliesTo))
    .map((way) => ({ suggestionId: suggestionIdOf(way), type: way.type, description: way.title[language] }));

const optionsOf = (drug: Drug) =>
  ways
    .filter((way) => way.appliesTo(drug))
    .map((way) => ({
      cost: roundToCents(copayOf(drug) * way.share(drug)),
      suggestionId: suggestionIdOf(way),
      redirectTokens: [
        { type: 'dashboard-view', token: 'dashboard' },
        { type: 'drug-search-comparison-view', token: `${productIdOf(drug)}-${way.type}` },
      ],
    }));

const bestSavingsOn = (drug: Drug) =>
  roundToCents(Math.max(0, ...optionsOf(drug).map(({ cost }) => copayOf(drug) - cost)));

/** Includes drugs on which nothing can be saved: the service offers $0.00 for them. */
function offeredDrugs({ prescriptions, savings }: PharmacyRecords, person: Person): Drug[] {
  const own = prescriptions.filter((prescription) => prescription.person === person && !prescription.isPast);
  return savings === 'found' ? [...new Set(own.map(({ drug }) => drug))] : [];
}

/** Unlike the cabinet and the summary, this endpoint sends `mid` as a string. */
export const opportunitiesResponse = (
  family: readonly Person[],
  records: PharmacyRecords,
  language: Language,
): RxssMemberSavings[] =>
  family.map((person) => {
    const drugs = offeredDrugs(records, person);
    return {
      mid: person.mid,
      suggestions: suggestionsOf(drugs, language),
      opportunities: drugs.map((drug) => ({
        claim: { productId: productIdOf(drug) },
        memberSavings: bestSavingsOn(drug),
        savingsOptions: optionsOf(drug).map(({ cost, ...option }) => ({
          ...option,
          memberSavings: roundToCents(copayOf(drug) - cost),
        })),
      })),
    };
  });

/** Members without any savings have no entry, unless the service is still checking. */
export const savingsSummaryResponse = (
  family: readonly Person[],
  records: PharmacyRecords,
): RxssSavingsSummary[] =>
  family
    .map((person) => ({
      mid: Number(person.mid),
      totalMemberSavings: roundToCents(
        offeredDrugs(records, person).reduce((sum, drug) => sum + bestSavingsOn(drug), 0),
      ),
      showSavings: records.savings === 'found',
    }))
    .filter(({ totalMemberSavings }) => totalMemberSavings > 0 || records.savings === 'checking');

export const recommendationsResponse = (
  { mid }: Person,
  drug: Drug,
  quantity: number,
  language: Language,
): RxssMemberSavings[] => [
  {
    mid,
    suggestions: suggestionsOf([drug], language),
    priceOptions: optionsOf(drug).map(({ cost, ...option }) => ({
      ...option,
      prices: [{ totalMemberCost: roundToCents((cost * quantity) / drug.recommended30DayQty) }],
    })),
  },
];
