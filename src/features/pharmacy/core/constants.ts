// The sandbox imports this file too, so it has no runtime imports.
import type { BadgeVariant } from '@ui/components/Badge';

type ValueOf<Table> = Table[keyof Table];

export const SORT_FILTER = {
  FILL_DATE: 'fillDate',
  NEXT_REFILL_DATE: 'nextRefillDate',
  A_TO_Z: 'aToZ',
} as const;

export const DRUG_SUPPLY_COUNT = { DAYS_30: 'days30', DAYS_90: 'days90' } as const;
export type DrugSupply = ValueOf<typeof DRUG_SUPPLY_COUNT>;

export const DRUG_LIST_VALUES = { NOT_ON_LIST: 'Not on Drug List', ON_LIST: 'On Drug List' } as const;

export const PHARMACY_SEARCH_MODE = { DRUG: 'drug', PHARMACY: 'pharmacy' } as const;
export type PharmacySearchMode = ValueOf<typeof PHARMACY_SEARCH_MODE>;

export const PHARMACY_LIST_TAB = { HOME_DELIVERY: 'home', PHARMACY: 'pharmacy' } as const;
export type PharmacyListTab = ValueOf<typeof PHARMACY_LIST_TAB>;

/** Stands for a missing price or refill date. The components show a translation instead. */
export const NOT_AVAILABLE = 'N/A';

export const MEDICINE_CABINET_PAST_MEDICINE = { CURRENT: 'Current', PAST: 'Past' } as const;

export const MEDICINE_CABINET_REFILL_STATUSES = {
  NO_ACTION_NEEDED: 'No Action Needed',
  RX_EXPIRED: 'Rx Expired',
  OVERDUE_REFILL: 'Overdue Refill',
  READY_FOR_REFILL: 'Ready for Refill',
  SINGLE_FILL: 'Single Fill Rx',
  FILLED: 'Filled',
} as const;

const { FILLED, OVERDUE_REFILL, READY_FOR_REFILL, RX_EXPIRED, SINGLE_FILL } =
  MEDICINE_CABINET_REFILL_STATUSES;

export interface RefillStatusTag {
  label: string;
  /** A key under "components.badge". */
  translationKey: string;
  variant: BadgeVariant;
}

export const medicineCabinetRefillStatusTags: readonly RefillStatusTag[] = [
  { label: RX_EXPIRED, translationKey: 'rxExpired', variant: 'neutral' },
  { label: OVERDUE_REFILL, translationKey: 'overdueRefill', variant: 'danger' },
  { label: READY_FOR_REFILL, translationKey: 'readyForRefill', variant: 'success' },
  { label: SINGLE_FILL, translationKey: 'singleFill', variant: 'informational' },
];

/** Keys under "components.badge", by upper-case status. */
export const rxStatusTranslationKeys: Readonly<Partial<Record<string, string>>> = Object.fromEntries(
  [...medicineCabinetRefillStatusTags, { label: FILLED, translationKey: 'filled' }].map(
    ({ label, translationKey }) => [label.toUpperCase(), translationKey],
  ),
);

export const PHARMACY_REMINDER_TYPES = {
  REFILL_OVERDUE: OVERDUE_REFILL,
  READY_FOR_REFILL,
  RX_EXPIRED,
} as const;

/** Most urgent first. */
export const PHARMACY_REMINDER_SORT_ORDER: readonly string[] = [RX_EXPIRED, OVERDUE_REFILL, READY_FOR_REFILL];

export const PHARMACY_REMINDER_STATUSES = { SNOOZED: 'Snoozed', DISMISSED: 'Dismissed' } as const;

export const PHARMACY_REMINDER_ACTIONS = { SNOOZE: 'snooze', DISMISS: 'dismiss' } as const;
export type ReminderAction = ValueOf<typeof PHARMACY_REMINDER_ACTIONS>;
