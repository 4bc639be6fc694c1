import { useTranslation } from 'react-i18next';

import { formattedDate } from '@core/utils/dates';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { spendingIsNull } from '../homeFigures';
import type { SpendingDetail } from '../types';

import type { ProgressTrackerProps } from './ProgressTracker';
import { SpendSummaryCardTier } from './SpendSummaryCardTier';

interface SpendingDetailRowProps {
  detail: SpendingDetail;
  isFamily?: boolean;
  variant?: ProgressTrackerProps['variant'];
}

/** The spending of the family or of one member. Renders nothing if the server left an amount null. */
export function SpendingDetailRow({ detail, isFamily = false, variant }: SpendingDetailRowProps) {
  const { t } = useTranslation();
  if (spendingIsNull(detail)) return null;
  const { name, dateOfBirth, limit, spent, remaining } = detail;
  return (
    <SpendSummaryCardTier
      mt={16}
      limit={limit}
      spent={spent}
      remaining={remaining}
      progressTrackerVariant={variant}
      headerContent={
        <Column>
          <Paragraph fontWeight="700">
            {isFamily ? t('components.spendSummaryCardTier.family') : name}
          </Paragraph>
          {!isFamily && dateOfBirth ? (
            <Paragraph size="$3">
              {t('components.spendSummaryCardTier.birthdate')}: {formattedDate(dateOfBirth)}
            </Paragraph>
          ) : null}
        </Column>
      }
    />
  );
}
