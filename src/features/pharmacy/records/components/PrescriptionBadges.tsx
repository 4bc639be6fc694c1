import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Badge } from '@ui/components/Badge';
import { AlertTriangleIcon } from '@ui/icons/AlertTriangleIcon';

import type { RefillStatusTag } from '../../core/constants';
import { CLINICAL_REVIEW_STATUS_CODE } from '../../core/transforms/clinicalReviews';

const darkTriangle = <AlertTriangleIcon size={16} color="$gray5" />;

const approvalStyles = {
  card: {
    expired: { variant: 'danger-expired' },
    expiring: { variant: 'warning-expiring', icon: darkTriangle },
  },
  header: {
    expired: { variant: 'danger', icon: <AlertTriangleIcon size={16} color="$white" /> },
    expiring: { variant: 'warning', icon: darkTriangle },
  },
} as const;

const approvalStateOf = (status?: string | null) => {
  if (status === CLINICAL_REVIEW_STATUS_CODE.EXPIRED) return 'expired';
  return status === CLINICAL_REVIEW_STATUS_CODE.EXPIRING ? 'expiring' : undefined;
};

interface PrescriptionBadgesProps {
  refillStatus?: RefillStatusTag;
  clinicalReviewStatus?: string | null;
  /** The header uses stronger colors than the cards. */
  placement: keyof typeof approvalStyles;
}

/** The refill status, and a warning if the clinical approval has expired or is about to. */
export function PrescriptionBadges({
  refillStatus,
  clinicalReviewStatus,
  placement,
}: PrescriptionBadgesProps) {
  const { t } = useTranslation();
  const approval = approvalStateOf(clinicalReviewStatus);
  if (!refillStatus && !approval) return null;
  return (
    <View style={styles.badges}>
      {refillStatus && (
        <Badge
          label={t([`components.badge.${refillStatus.translationKey}`, 'components.badge.fallback'])}
          variant={refillStatus.variant}
        />
      )}
      {approval && (
        <Badge
          label={t('components.pharmacyRxCard.clinicalApproval', { context: approval })}
          {...approvalStyles[placement][approval]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginBottom: 12 },
});
