import type { Nested } from '@core/navigation/routes';

export const SPENDING_ROUTE_NAMES = {
  LANDING: 'SpendingAccountLanding',
  SUMMARY: 'SpendingSummary',
  DETAILS: 'SpendingDetails',
  GLOSSARY: 'SpendingGlossary',
  TRANSACTION_HISTORY: 'SpendingTransactionHistory',
} as const;

export interface AccountParams {
  accountCode: string;
  /** The account's index in the member's list, which tells two accounts of one kind apart. */
  position?: number;
}

export type SpendingRoutes = {
  SpendingAccountLanding: AccountParams;
  SpendingSummary: undefined;
  /** Shows what the last `processSpendingDetails` action selected. */
  SpendingDetails: undefined;
  SpendingGlossary: undefined;
  SpendingTransactionHistory: AccountParams;
};

declare module '@core/navigation/routes' {
  interface RegisteredRoutes extends SpendingRoutes {
    Spending: Nested<SpendingRoutes>;
  }
}
