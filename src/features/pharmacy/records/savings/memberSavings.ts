import type { RxssMemberSavings, SavingsOpportunity, SavingsSuggestion } from './types';

/** The member's record, or else the first one. Member ids are compared as strings. */
export const savingsOfMember = (
  records: readonly RxssMemberSavings[],
  mid?: string | number,
): RxssMemberSavings | undefined =>
  records.find((record) => String(record.mid) === String(mid)) ?? records[0];

/** Reads no state, so it may also be called outside a component. */
export function useSavingsOpportunitiesAndSuggestions(
  records: readonly RxssMemberSavings[],
  mid?: string | number,
): { suggestions: SavingsSuggestion[]; opportunities: SavingsOpportunity[] } {
  const record = savingsOfMember(records, mid);
  return { suggestions: record?.suggestions ?? [], opportunities: record?.opportunities ?? [] };
}
