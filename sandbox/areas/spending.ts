import type {
  SpendingAccountsResponse,
  TieredSpendingSummaryResponse,
} from '../../src/features/plan/spending/types';
import { languageOf } from '../request.ts';
import { policySpending, secondPolicyId } from '../spending/limits.ts';

import type { PlanArea } from './area.ts';
import { recentClaimsOf } from './claims.ts';

/** Spending against plan limits, and spending accounts. */
export const spending: PlanArea = (routes, world) => {
  routes.get('/tiered-spending', (c) => {
    const { policyId, spending: record } = c.var.plan;
    const claims = recentClaimsOf(world, c.var.plan);
    const policies = record ? [policySpending(policyId, record.family, record.limits, claims)] : [];
    if (record?.secondPolicy) {
      policies.push(policySpending(secondPolicyId(policyId), record.family, record.secondPolicy, []));
    }
    return c.json<TieredSpendingSummaryResponse>({ tieredSpendingSummary: policies });
  });

  routes.get('/spendingaccounts', (c) => {
    const now = new Date(world.now());
    const language = languageOf(c);
    const accounts = c.var.plan.spending?.accounts ?? [];
    return c.json<SpendingAccountsResponse>({
      spendingAccounts: accounts.map((make) => make(now, language)),
    });
  });
};
