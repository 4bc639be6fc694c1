export interface Wallet {
  /** Offers the pass to the member. Rejects if it can't be added; declining it is not an error. */
  addPassToWallet: (pass: ArrayBuffer) => Promise<void>;
}
