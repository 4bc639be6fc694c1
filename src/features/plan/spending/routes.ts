import type { Nested } from '@core/navigation/routes';

export const SPENDING_ROUTE_NAMES = {
  LANDING: 'SpendingAccountLanding',
  SUMMARY: 'SpendingSummary',
  DETAILS: 'SpendingDetails',
  GLOSSARY: 'SpendingGlossary',
  TRANSACTION_HISTORY: 'SpendingTransactionHistory',
} as const;

export type SpendingRoutes = {
  SpendingAccountLanding: { accountCode: string };
  SpendingSummary: undefined;
  /** Shows what the last `processSpendingDetails` action selected. */
  SpendingDetails: undefined;
  SpendingGlossary: undefined;
  SpendingTransactionHistory: { accountCode: string };
};

declare module '@core/navigation/routes' {
  interface RegisteredRoutes extends SpendingRoutes {
    Spending: Nested<SpendingRoutes>;
  }
}
