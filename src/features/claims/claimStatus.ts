import { badgeComponentTexts } from '@resources/translations/components/badge';
import type { BadgeVariant } from '@ui/components/Badge';

import { StatusTrackerState, type Claim } from './types';

const { badge } = badgeComponentTexts;

/** Maps status names to their badge translation keys. */
const statusKeys = {
  DISCOUNTS_APPLIED: 'discountsApplied',
  FULLY_PAID: 'fullyPaid',
  IN_PROCESS: 'inProcess',
  NOT_PAID: 'notPaid',
  NO_ACTION_NEEDED: 'noActionNeeded',
  PAID: 'paid',
  PARTIALLY_PAID: 'partiallyPaid',
  PROCESSED: 'processed',
  REJECTED: 'rejected',
} as const;

type StatusName = keyof typeof statusKeys;
export type ClaimStatusKey = (typeof statusKeys)[StatusName];

/** The status values sent by the server. Keys ending in "_ES" hold the Spanish values. */
export const CLAIM_STATUSES = Object.fromEntries(
  Object.entries(statusKeys).flatMap(([name, key]) => [
    [name, badge[key].en],
    [`${name}_ES`, badge[key].es],
  ]),
) as Record<StatusName | `${StatusName}_ES`, string>;

/** The translation key under "components.badge"; "fallback" for an unknown status. */
export const claimStatusTranslationKey = (status?: string): ClaimStatusKey | 'fallback' =>
  Object.values(statusKeys).find((key) => badge[key].en === status || badge[key].es === status) ?? 'fallback';

/** Statuses without a color of their own are neutral. */
export const claimBadgeStatuses: Partial<Record<ClaimStatusKey | 'fallback', BadgeVariant>> = {
  fullyPaid: 'success',
  paid: 'success',
  partiallyPaid: 'informational',
  discountsApplied: 'warning',
  notPaid: 'danger',
  rejected: 'danger',
  noActionNeeded: 'neutral',
  processed: 'processed',
};

export const getClaimBadgeVariant = (status?: string): BadgeVariant =>
  claimBadgeStatuses[claimStatusTranslationKey(status)] ?? 'neutral';

export const trackerStateForClaim = ({
  claimStatusDescription,
}: Pick<Claim, 'claimStatusDescription'>): StatusTrackerState =>
  claimStatusTranslationKey(claimStatusDescription) === 'inProcess'
    ? StatusTrackerState.Processing
    : StatusTrackerState.Decision;
