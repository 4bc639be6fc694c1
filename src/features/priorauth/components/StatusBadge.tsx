import { useTranslation } from 'react-i18next';

import { Badge } from '@ui/components/Badge';

import type { PriorAuthBadgeStatus } from '../statuses';

/** An unknown status is shown as "Status Unavailable". */
export function StatusBadge({ status, testID }: { status?: PriorAuthBadgeStatus; testID?: string }) {
  const { t } = useTranslation();
  return (
    <Badge
      label={t(`components.badge.${status?.translationKey ?? 'fallback'}`)}
      variant={status?.variant ?? 'neutral'}
      testID={testID}
    />
  );
}
