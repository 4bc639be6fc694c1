import { useTranslation } from 'react-i18next';

import { getMemberDisplayName } from '@features/claims/recent/public';

import { PRIOR_AUTH_REFERRAL_TYPES } from '../constants';
import { findProvider, findReferredBy } from '../recordTypes';
import { findBadgeStatus } from '../statuses';
import type { PriorAuthReferralDetail } from '../types';

import { DetailLines } from './DetailLines';
import { ProviderAndStatus } from './ProviderAndStatus';

export function PriorAuthSummary({
  details,
  badgeId,
}: {
  details: PriorAuthReferralDetail;
  badgeId: string;
}) {
  const { t } = useTranslation();
  const badgeStatus = findBadgeStatus(details.overallAuthorizationStatusCode);
  return (
    <>
      <ProviderAndStatus
        isPriorAuth
        unrestrictLines
        provider={findProvider(PRIOR_AUTH_REFERRAL_TYPES.PREAUTHORIZATION, details.providers)}
        badgeStatus={badgeStatus}
        badgeTestID={`${badgeId}-${details.overallAuthorizationStatusCode}`}
      />
      <DetailLines
        member={getMemberDisplayName(details.patient)}
        requestId={details.authorizationId}
        treatmentSetting={details.treatmentSettingCode}
        overallStatus={badgeStatus && t(`components.badge.${badgeStatus.translationKey}`)}
      />
    </>
  );
}

export function ReferralSummary({ details }: { details: PriorAuthReferralDetail }) {
  const provider = findProvider(PRIOR_AUTH_REFERRAL_TYPES.REFERRAL, details.providers);
  return (
    <>
      <ProviderAndStatus isPriorAuth={false} unrestrictLines provider={provider} />
      <DetailLines
        providerType={provider?.providerTypeCode}
        providerNPI={provider?.nationalProviderId}
        member={getMemberDisplayName(details.patient)}
        subscriberID={details.subscriberId}
        referredBy={findReferredBy(details.providers)?.fullName}
      />
    </>
  );
}
