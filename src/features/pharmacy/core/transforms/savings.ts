import { uniqueBy } from '@core/utils/lists';

import type { MemberId } from '../types/common';
import type {
  PricedSavingsSuggestion,
  PriceOption,
  RedirectToken,
  RxssMemberSavings,
  SavingsOpportunity,
  SavingsSuggestion,
} from '../types/savings';

type Id = string | undefined;
type OpportunityLookup = [suggestionId: Id, productId: Id, opportunities: readonly SavingsOpportunity[]];
type RecommendationLookup = [suggestionId: Id, priceOptions: readonly PriceOption[]];

/** The member's record, or else the first one. Member ids are compared as strings. */
export const savingsOfMember = (
  records: readonly RxssMemberSavings[],
  mid?: MemberId,
): RxssMemberSavings | undefined =>
  records.find((record) => String(record.mid) === String(mid)) ?? records[0];

const tokenOf = (option?: { redirectTokens: RedirectToken[] }) =>
  option?.redirectTokens.find(({ type }) => type === 'drug-search-comparison-view')?.token;

const optionFor = <Option extends { suggestionId?: string }>(
  suggestionId: Id,
  options: readonly Option[] = [],
) => options.find((option) => option.suggestionId === suggestionId);

const savingsOptionOf = (...[suggestionId, productId, opportunities]: OpportunityLookup) =>
  productId === undefined
    ? undefined
    : optionFor(
        suggestionId,
        opportunities.find(({ claim }) => claim.productId === productId)?.savingsOptions,
      );

export const findSavingsOpportunityPrice = (...lookup: OpportunityLookup): number =>
  savingsOptionOf(...lookup)?.memberSavings ?? 0;

export const findOpportunitiesRedirectToken = (...lookup: OpportunityLookup): string | undefined =>
  tokenOf(savingsOptionOf(...lookup));

/** Call it with priced suggestions only: one without a price would hide the others of its type. */
const firstOfEachType = (suggestions: PricedSavingsSuggestion[]) => uniqueBy(suggestions, ({ type }) => type);

/** The suggestions that save something on this product, one of each type, largest saving first. */
export const setSavingsOpportunitiesPriceAndSort = (
  suggestions: readonly SavingsSuggestion[],
  productId: Id,
  opportunities: readonly SavingsOpportunity[],
): PricedSavingsSuggestion[] =>
  firstOfEachType(
    suggestions
      .map((suggestion) => ({
        ...suggestion,
        savingsPrice: findSavingsOpportunityPrice(suggestion.suggestionId, productId, opportunities),
        redirectToken: findOpportunitiesRedirectToken(suggestion.suggestionId, productId, opportunities),
      }))
      .filter(({ savingsPrice }) => savingsPrice > 0),
  ).sort((a, b) => b.savingsPrice - a.savingsPrice);

/** Undefined without a price, which is not the same as a price of 0. */
export const findSavingsRecommendationPrice = (...lookup: RecommendationLookup): number | undefined =>
  optionFor(...lookup)?.prices.at(0)?.totalMemberCost;

export const findRecommendationsRedirectToken = (...lookup: RecommendationLookup): string | undefined =>
  tokenOf(optionFor(...lookup));

/** The suggestions that have a price, one of each type, cheapest first. */
export const setSavingsRecommendationsPriceAndSort = (
  suggestions: readonly SavingsSuggestion[],
  priceOptions: readonly PriceOption[] = [],
): PricedSavingsSuggestion[] =>
  firstOfEachType(
    suggestions.flatMap((suggestion) => {
      const savingsPrice = findSavingsRecommendationPrice(suggestion.suggestionId, priceOptions);
      const redirectToken = findRecommendationsRedirectToken(suggestion.suggestionId, priceOptions);
      return savingsPrice === undefined ? [] : { ...suggestion, savingsPrice, redirectToken };
    }),
  ).sort((a, b) => a.savingsPrice - b.savingsPrice);
