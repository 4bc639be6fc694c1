import { useTranslation } from 'react-i18next';

import { getQuickRangeItems } from './dateRanges';
import type { QuickRangeItem } from './model';

/** The current quick ranges, with translated labels. */
export const useQuickRanges = (): QuickRangeItem[] => {
  const { t } = useTranslation();
  return getQuickRangeItems({
    lastSevenDays: t('components.dateRange.lastNumDays', { count: 7 }),
    lastThirtyDays: t('components.dateRange.lastNumDays', { count: 30 }),
    lastSixtyDays: t('components.dateRange.lastNumDays', { count: 60 }),
    lastSixMonths: t('components.dateRange.lastNumMonths', { count: 6 }),
    currentYear: t('components.dateRange.currentYear'),
    previousYear: t('components.dateRange.previousYear'),
  });
};
