import { savingsOfMember } from '../../core/transforms/savings';
import type { MemberId } from '../../core/types/common';
import type { RxssMemberSavings, SavingsOpportunity, SavingsSuggestion } from '../../core/types/savings';

/** Reads no state, so it may also be called outside a component. */
export function useSavingsOpportunitiesAndSuggestions(
  records: readonly RxssMemberSavings[],
  mid?: MemberId,
): { suggestions: SavingsSuggestion[]; opportunities: SavingsOpportunity[] } {
  const record = savingsOfMember(records, mid);
  return { suggestions: record?.suggestions ?? [], opportunities: record?.opportunities ?? [] };
}
