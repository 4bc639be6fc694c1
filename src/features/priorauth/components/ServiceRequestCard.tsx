import { useTranslation } from 'react-i18next';

import { CardDetailItem } from '@ui/components/CardDetailItem';
import { Subheading } from '@ui/components/Subheading';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Separator } from '@ui/primitives/Separator';

import type { PriorAuthBadgeStatus } from '../statuses';
import type { PriorAuthReferralStatus } from '../types';

import { StatusBadge } from './StatusBadge';

interface ServiceRequestCardProps {
  index: number;
  status: PriorAuthReferralStatus;
  badgeStatus?: PriorAuthBadgeStatus;
  showSeparator: boolean;
  numberOfVisits?: number | string;
  validDates: string;
}

/** One requested service of a prior authorization or a recommended clinical review. */
export function ServiceRequestCard({
  index,
  status,
  badgeStatus,
  showSeparator,
  numberOfVisits,
  validDates,
}: ServiceRequestCardProps) {
  const { t } = useTranslation();
  const description =
    status.procedureCodeDescription || t('components.serviceRequestCard.procedureCodeDescriptionFallback');
  return (
    <Column testID="service-request" px={20} pt={16} pb={showSeparator ? 0 : 12}>
      <Subheading level={3} mb={8}>
        {`${index + 1}. ${description}`}
      </Subheading>
      <CardDetailItem
        label={`${t('components.serviceRequestCard.procedureCode')}:`}
        value={status.procedureCode}
      />
      <Row alignItems="center" flexWrap="wrap" gap={6} mb={4}>
        <Paragraph size="$3">{t('components.serviceRequestCard.status')}:</Paragraph>
        <StatusBadge status={badgeStatus} />
      </Row>
      {status.statusReason ? (
        <Paragraph size="$3" mb={4} testID="service-request-card--status-reason">
          {status.statusReason}
        </Paragraph>
      ) : null}
      <CardDetailItem label={`${t('components.serviceRequestCard.validDates')}:`} value={validDates} />
      <CardDetailItem
        label={`${t('components.serviceRequestCard.totalVisitsUnits')}:`}
        value={numberOfVisits}
      />
      {showSeparator && <Separator mt={12} />}
    </Column>
  );
}
