import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { Badge } from '@ui/components/Badge';
import { SpreadRow } from '@ui/components/SpreadRow';
import { AlertTriangleIcon } from '@ui/icons/AlertTriangleIcon';

import { CLINICAL_REVIEW_STATUS_CODE } from '../../../core/transforms/clinicalReviews';
import { clinicalReviewBadgeLabel, clinicalReviewBadgeVariant } from '../reviewDetails';

/** The drug name with the status badge at its right, or below a long name. */
export function ReviewHeading({ status, children }: { status?: string; children: ReactNode }) {
  const { t } = useTranslation();
  const isExpiring = status === CLINICAL_REVIEW_STATUS_CODE.EXPIRING;
  return (
    <SpreadRow flexWrap="wrap" alignItems="flex-start" rowGap={12} mb={12}>
      {children}
      {status ? (
        <Badge
          label={t(`components.badge.${clinicalReviewBadgeLabel(status)}`)}
          variant={clinicalReviewBadgeVariant(status)}
          icon={isExpiring ? <AlertTriangleIcon size={16} color="$gray5" /> : undefined}
        />
      ) : null}
    </SpreadRow>
  );
}
