import { numberOf, textOf, textOrEmpty } from '@core/api/normalize';
import { flag, listOf, listResponse, record } from '@core/api/readers';

import type {
  PriceOption,
  ProductId,
  RedirectToken,
  RxssMemberSavings,
  RxssSavingsSummary,
  SavingsOpportunity,
  SavingsOption,
  SavingsSuggestion,
} from '../types/savings';

const redirectTokens = listOf(record<RedirectToken>({ type: textOf, token: textOf }));

const opportunity = record<SavingsOpportunity>({
  claim: record<SavingsOpportunity['claim']>({ productId: textOf }),
  memberSavings: numberOf,
  savingsOptions: listOf(
    record<SavingsOption>({ suggestionId: textOf, memberSavings: numberOf, redirectTokens }),
  ),
});

const priceOption = record<PriceOption>({
  suggestionId: textOf,
  prices: listOf(record({ totalMemberCost: numberOf })),
  redirectTokens,
});

export const readMemberSavings = listResponse(
  record<RxssMemberSavings>({
    mid: textOrEmpty,
    suggestions: listOf(
      record<SavingsSuggestion>({ suggestionId: textOf, type: textOf, description: textOf }),
    ),
    opportunities: listOf(opportunity),
    priceOptions: listOf(priceOption),
  }),
);

export const readSavingsSummaries = listResponse(
  record<RxssSavingsSummary>({ mid: textOrEmpty, totalMemberSavings: numberOf, showSavings: flag }),
);

export const readProductIds = listResponse(record<ProductId>({ ndc: textOf, productId: textOf }));
