import type {
  SpendingAccountsResponse,
  TieredSpendingSummaryResponse,
} from '../../src/features/plan/spending/types';
import { policySpending } from '../spending/limits.ts';

import type { PlanArea } from './area.ts';

/** Spending against plan limits, and spending accounts. */
export const spending: PlanArea = (routes, world) => {
  routes.get('/tiered-spending', (c) => {
    const { policyId, spending: record } = c.var.plan;
    return c.json<TieredSpendingSummaryResponse>({
      tieredSpendingSummary: record ? [policySpending(policyId, record.family, record.limits)] : [],
    });
  });

  routes.get('/spendingaccounts', (c) => {
    const now = new Date(world.now());
    const accounts = c.var.plan.spending?.accounts ?? [];
    return c.json<SpendingAccountsResponse>({ spendingAccounts: accounts.map((make) => make(now)) });
  });
};
