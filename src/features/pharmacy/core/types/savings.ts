import type { MemberId } from './common';

/** Responses of the savings service. Amounts are in US dollars. */

export interface SavingsSuggestion {
  /** Ties the suggestion to a savings option or a price option. */
  suggestionId?: string;
  /** A two-letter code, such as "GS" for a generic substitute. */
  type?: string;
  description?: string;
}

export interface RedirectToken {
  type?: string;
  token?: string;
}

export interface SavingsOption {
  suggestionId?: string;
  memberSavings?: number;
  redirectTokens: RedirectToken[];
}

/** What a member can save on a product that they already take. */
export interface SavingsOpportunity {
  claim: { productId?: string };
  memberSavings?: number;
  savingsOptions: SavingsOption[];
}

/** What a member would pay for a searched drug by following a suggestion. */
export interface PriceOption {
  suggestionId?: string;
  prices: { totalMemberCost?: number }[];
  redirectTokens: RedirectToken[];
}

export interface RxssMemberSavings {
  mid: MemberId;
  suggestions: SavingsSuggestion[];
  /** Only in the opportunities response. */
  opportunities?: SavingsOpportunity[];
  /** Only in the recommendations response. */
  priceOptions?: PriceOption[];
}

export interface RxssSavingsSummary {
  mid: MemberId;
  totalMemberSavings?: number;
  /** False while the service is still checking. */
  showSavings: boolean;
}

/** Maps a National Drug Code to the savings service's product. */
export interface ProductId {
  ndc?: string;
  productId?: string;
}

export interface PricedSavingsSuggestion extends SavingsSuggestion {
  savingsPrice: number;
  redirectToken?: string;
}
