import { FEATURE_FLAGS, useFeatureFlag } from '@core/analytics/featureFlags';
import { useAppSelector } from '@core/store/hooks';
import { showPharmacyTabSelector } from '@core/store/userSelectors';

export function useShouldShowPharmacy(): boolean {
  const hasPharmacyBenefits = Boolean(useAppSelector(showPharmacyTabSelector));
  const isHidden = useFeatureFlag(FEATURE_FLAGS.HIDE_PHARMACY_TAB_RESTRICTED);
  return hasPharmacyBenefits && !isHidden;
}
