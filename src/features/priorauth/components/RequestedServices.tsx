import { useTranslation } from 'react-i18next';

import { Column } from '@ui/primitives/Box';

import { findBadgeStatus, formatNumberOfVisits, formatValidDates, statusLabel } from '../statuses';
import type { PriorAuthReferralDetail } from '../types';

import { DetailLines } from './DetailLines';
import { ServiceRequestCard } from './ServiceRequestCard';
import { SpecialtyRequestCard } from './SpecialtyRequestCard';

export function ServiceRequests({ details: { statuses = [] } }: { details: PriorAuthReferralDetail }) {
  const { t } = useTranslation();
  return statuses.map((status, index) => (
    <ServiceRequestCard
      key={index}
      index={index}
      status={status}
      badgeStatus={findBadgeStatus(status.statusCode)}
      showSeparator={index < statuses.length - 1}
      numberOfVisits={formatNumberOfVisits({
        statusCode: status.statusCode,
        visits: status.requestedRehabilitationUnits,
        unlimitedLabel: t('screens.priorAuthReferralDetails.unlimited'),
      })}
      validDates={formatValidDates(status) ?? t('screens.priorAuthReferralDetails.datesNotListed')}
    />
  ));
}

export const SpecialtyRequests = ({ details }: { details: PriorAuthReferralDetail }) => (
  <>
    <Column px={20} pt={16} pb={12}>
      <DetailLines
        requestId={details.authorizationId}
        treatmentSetting={details.treatmentSettingCode}
        overallStatus={statusLabel(details.overallAuthorizationStatusCode)}
      />
    </Column>
    {details.statuses?.map((status, index) => (
      <SpecialtyRequestCard
        key={index}
        procedureCodeDescription={status.procedureCodeDescription}
        procedureCode={status.procedureCode}
        status={statusLabel(status.statusCode)}
        validDates={formatValidDates(status)}
        visitsAllowed={status.requestedRehabilitationUnits}
      />
    ))}
  </>
);
