import { formattedDate } from '@core/utils/dates';
import { combineStrings } from '@core/utils/text';
import { StatusTrackerState } from '@features/claims/recent/public';
import { i18n } from '@resources/i18n';
import type { BadgeVariant } from '@ui/components/Badge';

import { PRIOR_AUTH_STATUSES } from './constants';
import type { PriorAuthReferral, PriorAuthReferralDetail, PriorAuthReferralStatus } from './types';

export const priorAuthBadgeStatuses = [
  { label: PRIOR_AUTH_STATUSES.APPROVED, translationKey: 'approved', variant: 'success' },
  { label: PRIOR_AUTH_STATUSES.DENIED, translationKey: 'denied', variant: 'danger' },
  { label: PRIOR_AUTH_STATUSES.PARTIALLY, translationKey: 'partially', variant: 'warning' },
  { label: PRIOR_AUTH_STATUSES.PARTIALLY_APPROVED, translationKey: 'partiallyApproved', variant: 'warning' },
  { label: PRIOR_AUTH_STATUSES.PENDING, translationKey: 'pending', variant: 'informational' },
  { label: PRIOR_AUTH_STATUSES.PENDED, translationKey: 'pended', variant: 'informational' },
] as const satisfies readonly { label: string; translationKey: string; variant: BadgeVariant }[];

export type PriorAuthBadgeStatus = (typeof priorAuthBadgeStatuses)[number];

export const findBadgeStatus = (code?: string): PriorAuthBadgeStatus | undefined =>
  priorAuthBadgeStatuses.find(({ label }) => label.toUpperCase() === code?.toUpperCase());

/** Translates a known status; any other is shown as the server sent it. */
export function statusLabel(code?: string): string | undefined {
  const status = findBadgeStatus(code);
  return status ? i18n.t(`components.badge.${status.translationKey}`) : code;
}

export const trackerStateForPriorAuth = (record: PriorAuthReferral): StatusTrackerState =>
  record.overallAuthorizationStatusCode === PRIOR_AUTH_STATUSES.PENDING
    ? StatusTrackerState.Processing
    : StatusTrackerState.Decision;

export const hasDeniedService = ({ statuses = [] }: PriorAuthReferralDetail): boolean =>
  statuses.some(({ statusCode }) => statusCode === 'DENIED' || statusCode === 'PARTIALLY DENIED');

const isDenied = (code?: string) => findBadgeStatus(code)?.label === PRIOR_AUTH_STATUSES.DENIED;

export function formatValidDates(status: PriorAuthReferralStatus): string | null {
  if (isDenied(status.statusCode)) return i18n.t('screens.priorAuthReferralDetails.noValidDates');
  return (
    combineStrings([status.requestedBeginDate, status.requestedEndDate].map(formattedDate), ' - ') || null
  );
}

export const isUnlimited = (visits = 0): boolean => visits >= 999_999;

interface Visits {
  statusCode?: string;
  visits?: number;
  unlimitedLabel: string;
}

export function formatNumberOfVisits({ statusCode, visits, unlimitedLabel }: Visits) {
  if (isDenied(statusCode)) return 0;
  return isUnlimited(visits) ? unlimitedLabel : visits;
}
