import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';

import { formattedDate } from '@core/utils/dates';
import { isNumber, numberToCurrency } from '@core/utils/numbers';
import { Badge } from '@ui/components/Badge';
import { Card } from '@ui/components/Card';
import { CardDetailItem } from '@ui/components/CardDetailItem';
import { Skeleton } from '@ui/components/Skeleton';
import { themedStyles } from '@ui/theme/themedStyles';
import { useLineLimit } from '@ui/theme/useLineLimit';

import { claimStatusTranslationKey, getClaimBadgeVariant } from '../claimStatus';
import type { Amount, StatusTrackerState } from '../types';

import { ClaimCategoryIcon } from './ClaimCategoryIcon';
import { StatusTracker } from './StatusTracker';

export interface ClaimCardProps {
  claimId?: string;
  /** The billing provider's name. */
  heading?: string;
  insuranceClaimCategory?: string;
  /** The patient's name. */
  member?: string;
  serviceDate?: string;
  status?: string;
  total?: Amount;
  youMayOwe?: Amount;
  claimTrackerState?: StatusTrackerState;
  onPress?: () => void;
  /** Either flag limits the names to one line. */
  isCarouselView?: boolean;
  isSummaryView?: boolean;
}

const useStyles = themedStyles({
  top: { flexDirection: 'row', alignItems: 'center', columnGap: 8, mb: 12 },
  heading: { fontSize: '$4', lineHeight: 24, fontWeight: '700', color: '$color', flexShrink: 1 },
  badge: { alignSelf: 'flex-start', mb: 12 },
  owedRow: { flexDirection: 'row', mt: 4 },
  owed: { fontSize: '$4', lineHeight: 24, color: '$color', flexShrink: 1 },
  amount: { fontWeight: '700' },
  missing: { fontStyle: 'italic' },
  tracker: { flexGrow: 1, justifyContent: 'flex-end', mt: 16 },
});

const frame = { marginHorizontal: 0, paddingVertical: 20 };

/** Summary card for a claim. Fills the available width. */
export function ClaimCard({
  claimId = '',
  heading,
  insuranceClaimCategory,
  member,
  serviceDate,
  status,
  total,
  youMayOwe,
  claimTrackerState,
  onPress,
  isCarouselView = false,
  isSummaryView = false,
}: ClaimCardProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const isSingleLined = isCarouselView || isSummaryView;
  const headingLines = useLineLimit(isSingleLined ? 1 : undefined);
  const missingValue = t('components.claimCard.missingValue');
  const label = (key: 'member' | 'serviceDate' | 'claimTotal' | 'youMayOwe') =>
    `${t(`components.claimCard.${key}`)}:`;
  const dollars = (amount?: Amount) =>
    amount !== undefined && isNumber(amount) ? numberToCurrency(amount) : undefined;
  const owed = dollars(youMayOwe);

  return (
    <Card
      testID={`claim-card-${claimId}`}
      onPress={onPress}
      isStretched={isCarouselView}
      containerStackProps={frame}
    >
      <View style={styles.top}>
        <Skeleton>
          <ClaimCategoryIcon category={insuranceClaimCategory} />
        </Skeleton>
        <Skeleton flexShrink={1}>
          <Text testID="claim-card-heading" numberOfLines={headingLines} style={styles.heading}>
            {heading}
          </Text>
        </Skeleton>
      </View>
      {status ? (
        <View style={styles.badge}>
          <Skeleton>
            <Badge
              label={t(`components.badge.${claimStatusTranslationKey(status)}`)}
              variant={getClaimBadgeVariant(status)}
              testID={`claim-card-status-${claimId}`}
            />
          </Skeleton>
        </View>
      ) : null}
      <CardDetailItem label={label('member')} value={member} isSingleLined={isSingleLined} />
      <CardDetailItem label={label('serviceDate')} value={formattedDate(serviceDate)} />
      <CardDetailItem label={label('claimTotal')} value={dollars(total)} missingValue={missingValue} />
      <View style={styles.owedRow}>
        <Skeleton flexShrink={1}>
          <Text style={styles.owed}>
            {label('youMayOwe')}{' '}
            <Text style={owed ? styles.amount : styles.missing}>{owed ?? missingValue}</Text>
          </Text>
        </Skeleton>
      </View>
      {status && claimTrackerState ? (
        <View style={styles.tracker}>
          <StatusTracker state={claimTrackerState} testID={`claim-status-tracker-${claimId}`} />
        </View>
      ) : null}
    </Card>
  );
}
