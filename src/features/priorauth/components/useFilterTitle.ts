import { useTranslation } from 'react-i18next';

import type { RecordType } from '../constants';

/** The title of a record type's filter overview, which also labels the button that opens it. */
export function useFilterTitle(recordType: RecordType): string {
  const { t } = useTranslation();
  return recordType === 'REFERRAL'
    ? t('screens.referralFilters.title')
    : t('screens.priorAuthFilters.title', { context: recordType.toLowerCase() });
}
