import type { Wallet } from './types';

/** Only iOS has a wallet that takes the server's passes. */
export const WalletModule: Wallet | undefined = undefined;
