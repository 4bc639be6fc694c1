import { useTranslation } from 'react-i18next';

import { FEATURE_FLAGS, useFeatureFlag } from '@core/analytics/featureFlags';
import { useFeaturePermission } from '@core/api/resourceHooks';
import { useAppNavigation } from '@core/navigation/routes';
import { RESOURCE_NAME } from '@core/store/resourceNames';
import { NudgeCard } from '@ui/components/NudgeCard';
import { FilesMedicalIcon } from '@ui/icons/FilesMedicalIcon';
import { MoneyBillsIcon } from '@ui/icons/MoneyBillsIcon';
import { RxIcon } from '@ui/icons/RxIcon';
import { Column } from '@ui/primitives/Box';

import { CLAIMS_ROUTE_NAMES } from '../routes';

/** Cards that lead from the claims tab to related areas. */
export function ClaimShortcuts() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const canViewSpending = useFeaturePermission(RESOURCE_NAME.TIERED_SPENDING_SUMMARY);
  const hasPharmacy = useFeaturePermission(RESOURCE_NAME.FIND_CARE_RX);
  const hasRecommendedReviews = useFeatureFlag(FEATURE_FLAGS.RECOMMENDED_CLINICAL_REVIEWS);
  return (
    <Column mx={20} mb={12} gap={12}>
      <NudgeCard
        testID="claims--prior-authorization-referral-nudge-card"
        headline={t('global.preAuth')}
        text={t('screens.claims.pre_auth_copy')}
        icon={<FilesMedicalIcon color="$buttonColor" />}
        onPress={() => navigation.navigate(CLAIMS_ROUTE_NAMES.PRIOR_AUTH_REFERRALS_LIST)}
      />
      {hasRecommendedReviews && (
        <NudgeCard
          testID="claims--recommended-clinicial-reviews-nudge-card"
          headline={t('screens.claims.recommendedClinicalReviews.headline')}
          text={t('screens.claims.recommendedClinicalReviews.text')}
          icon={<FilesMedicalIcon color="$buttonColor" />}
          onPress={() => navigation.navigate(CLAIMS_ROUTE_NAMES.RECOMMENDED_CLINICAL_REVIEWS)}
        />
      )}
      {hasPharmacy && (
        <NudgeCard
          testID="clinical-reviews"
          headline={t('screens.claims.clinical_reviews')}
          text={t('screens.claims.clinical_reviews_copy')}
          icon={<RxIcon color="$buttonColor" />}
          onPress={() => navigation.navigate(CLAIMS_ROUTE_NAMES.CLINICAL_REVIEWS)}
        />
      )}
      {canViewSpending && (
        <NudgeCard
          headline={t('screens.claims.my_spending')}
          text={t('screens.claims.my_spending_copy')}
          icon={<MoneyBillsIcon color="$buttonColor" />}
          onPress={() => navigation.navigate(CLAIMS_ROUTE_NAMES.SPENDING)}
        />
      )}
    </Column>
  );
}
