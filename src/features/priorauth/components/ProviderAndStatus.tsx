import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { CardDetailItem } from '@ui/components/CardDetailItem';
import { Skeleton } from '@ui/components/Skeleton';

import type { PriorAuthBadgeStatus } from '../statuses';
import type { PriorAuthProvider } from '../types';

import { StatusBadge } from './StatusBadge';

interface ProviderAndStatusProps {
  isPriorAuth: boolean;
  provider?: PriorAuthProvider;
  badgeStatus?: PriorAuthBadgeStatus;
  badgeTestID?: string;
  unrestrictLines?: boolean;
}

const styles = StyleSheet.create({
  // On a narrow card the badge wraps below the name instead of truncating it.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    columnGap: 8,
    rowGap: 4,
    marginBottom: 8,
  },
  provider: { flexShrink: 1 },
});

/** The top row of a card or a detail. Referrals have no badge. */
export function ProviderAndStatus({
  isPriorAuth,
  provider,
  badgeStatus,
  badgeTestID,
  unrestrictLines,
}: ProviderAndStatusProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <View style={styles.provider}>
        <CardDetailItem
          orientation="vertical"
          label={`${t(`components.referralCard.${isPriorAuth ? 'requestingProvider' : 'referredTo'}`)}:`}
          value={provider?.fullName}
          unrestrictLines={unrestrictLines}
        />
      </View>
      {isPriorAuth && badgeStatus && (
        <Skeleton>
          <StatusBadge status={badgeStatus} testID={badgeTestID} />
        </Skeleton>
      )}
    </View>
  );
}
