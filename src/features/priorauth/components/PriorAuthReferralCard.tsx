import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { formattedDateRange } from '@core/utils/dates';
import { getMemberDisplayName, StatusTracker, type StatusTrackerState } from '@features/claims/recent/public';
import { Card } from '@ui/components/Card';
import { CardDetailItem } from '@ui/components/CardDetailItem';

import { isPriorAuth as isPriorAuthType, providerOf } from '../recordTypes';
import type { DetailsParams } from '../routes';
import { findBadgeStatus, type PriorAuthBadgeStatus, trackerStateForPriorAuth } from '../statuses';
import type { PriorAuthPatient, PriorAuthProvider, PriorAuthReferral } from '../types';

import { ProviderAndStatus } from './ProviderAndStatus';

interface PriorAuthReferralCardProps {
  authorizationId?: string;
  badgeStatus?: PriorAuthBadgeStatus;
  /** Also true for recommended clinical reviews. */
  isPriorAuth: boolean;
  patient?: PriorAuthPatient;
  priorAuthTrackerState?: StatusTrackerState;
  provider?: PriorAuthProvider;
  serviceRequestedBeginDate?: string;
  serviceRequestedEndDate?: string;
  onPress?: () => void;
}

const styles = StyleSheet.create({ tracker: { flexGrow: 1, justifyContent: 'flex-end', marginTop: 12 } });
const frame = { marginHorizontal: 0, paddingVertical: 20 };

/** Summary card for a record of any type. Fills the available width. */
export function PriorAuthReferralCard({
  authorizationId = '',
  patient,
  priorAuthTrackerState,
  serviceRequestedBeginDate,
  serviceRequestedEndDate,
  onPress,
  ...header
}: PriorAuthReferralCardProps) {
  const { t } = useTranslation();
  const line = (label: 'member' | 'valid', value?: string) => (
    <CardDetailItem
      label={`${t(`components.referralCard.${label}`)}:`}
      value={value}
      missingValue={t('screens.priorAuthReferral.missingValue')}
      shouldBoldValues={!!value}
    />
  );
  return (
    <Card
      testID={`${authorizationId}-pre-auth-referral-card`}
      onPress={onPress}
      isStretched
      containerStackProps={frame}
    >
      <ProviderAndStatus {...header} />
      {line('member', getMemberDisplayName(patient))}
      {line('valid', formattedDateRange(serviceRequestedBeginDate, serviceRequestedEndDate))}
      <CardDetailItem label={`${t('components.referralCard.requestId')}:`} value={authorizationId} />
      {priorAuthTrackerState && (
        <View style={styles.tracker}>
          <StatusTracker
            state={priorAuthTrackerState}
            testID={`priorAuth-status-tracker-${authorizationId}`}
          />
        </View>
      )}
    </Card>
  );
}

interface CardOptions {
  hasTracker: boolean;
  onOpen?: (params: DetailsParams) => void;
}

/** A record without a detail link isn't pressable. */
export function renderPreAuthReferralCard(record: PriorAuthReferral, { hasTracker, onOpen }: CardOptions) {
  const { authorizationType } = record;
  const detailsUrl = record._links?.preAuthReferralDetails?.href;
  return (
    <PriorAuthReferralCard
      authorizationId={record.authorizationId}
      badgeStatus={findBadgeStatus(record.overallAuthorizationStatusCode)}
      isPriorAuth={isPriorAuthType(authorizationType)}
      patient={record.patient}
      priorAuthTrackerState={hasTracker ? trackerStateForPriorAuth(record) : undefined}
      provider={providerOf(record)}
      serviceRequestedBeginDate={record.serviceRequestedBeginDate}
      serviceRequestedEndDate={record.serviceRequestedEndDate}
      onPress={onOpen && detailsUrl ? () => onOpen({ authorizationType, detailsUrl }) : undefined}
    />
  );
}
