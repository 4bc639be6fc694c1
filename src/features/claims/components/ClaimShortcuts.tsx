import { useTranslation } from 'react-i18next';

import { useFeaturePermission } from '@core/api/resourceLinks';
import { useAppNavigation } from '@core/navigation/routes';
import { RESOURCE_NAME } from '@core/store/resourceNames';
import { NudgeCard } from '@ui/components/NudgeCard';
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
  return (
    <Column mx={20} mb={12} gap={12}>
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
