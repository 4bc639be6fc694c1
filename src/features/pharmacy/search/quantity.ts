/** The quantity that a member typed, if it is a whole number from 1 to 999. "007" is 7. */
export function parseQuantity(text: string): number | undefined {
  const quantity = /^\d+$/.test(text) ? Number(text) : 0;
  return quantity >= 1 && quantity <= 999 ? quantity : undefined;
}
