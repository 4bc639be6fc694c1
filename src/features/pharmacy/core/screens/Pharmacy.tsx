import { useTranslation } from 'react-i18next';

import { FEATURE_FLAGS, useFeatureFlag } from '@core/analytics/featureFlags';
import type { ScreenProps } from '@core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { RX_RESOURCE_NAME } from '@core/store/resourceNames';
import { usePharmacyCoverageCards } from '@features/plan/coverage/public';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { useReplacement } from '@ui/navigation/useReplacement';
import { Column } from '@ui/primitives/Box';

import { PHARMACY_ROUTE_NAMES } from '../../routes';
import { BenefitSections } from '../components/BenefitSections';
import { MyPharmacy } from '../components/MyPharmacy';
import { RecentPrescriptions } from '../components/RecentPrescriptions';
import { RemindersEntry } from '../components/RemindersEntry';
import { SearchEntry } from '../components/SearchEntry';
import { useSavingsBanners } from '../components/useSavingsBanners';
import { PHARMACY_SEARCH_MODE } from '../constants';
import {
  favoritePharmacyLocationLoadingSelector,
  favoritePharmacyLocationSelector,
} from '../selectors/favorite';
import {
  isSingleSignOnOnlySelector,
  pharmacyResourcesLoadingSelector,
  pharmacyRxErrorSelector,
} from '../selectors/home';
import { fetchFavoritePharmacyLocation, getPharmacyRxHome } from '../slice';
import { useCanRequest } from '../useCanRequest';

const { DRUG_PHARMACY_SEARCH, PHARMACY_DETAIL, PHARMACY_PRIME_SSO } = PHARMACY_ROUTE_NAMES;

/** The first screen of the pharmacy tab. The dashboard has already requested its data. */
export function Pharmacy({ navigation }: ScreenProps<'Pharmacy'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const showsContent = useFeatureFlag(FEATURE_FLAGS.SHOW_PHARMACY_CONTENT_RESTRICTED_PRIME);
  const isHomeLoading = useAppSelector(pharmacyResourcesLoadingSelector);
  const hasFailed = useAppSelector(pharmacyRxErrorSelector);
  const favorite = useAppSelector(favoritePharmacyLocationSelector);
  const isFavoriteLoading = useAppSelector(favoritePharmacyLocationLoadingSelector);
  const canRetryFavorite = useCanRequest(RX_RESOURCE_NAME.FAVORITE_PHARMACY_DETAILS);
  const isSingleSignOnOnly = useAppSelector(isSingleSignOnOnlySelector);
  const savings = useSavingsBanners();
  const coverage = usePharmacyCoverageCards();

  // The tab can be opened before the pharmacy home has said which first screen this member gets.
  useReplacement(isSingleSignOnOnly, () => navigation.replace(PHARMACY_PRIME_SSO));

  const reload = () => {
    dispatch(getPharmacyRxHome());
    // Coverage that is on screen stays, since the section would disappear if this request failed.
    if (coverage.isError) coverage.refetch?.();
  };

  return (
    <BaseScreen
      {...savings.scrolling}
      overlay={!hasFailed && savings.miniBanner}
      screenTitle={t('screens.pharmacy.title')}
      showBackButton={false}
      animationDisabled
      onRefresh={reload}
    >
      {hasFailed ? (
        <ErrorScreen
          testID="pharmacyRx-error"
          heading={t('screens.pharmacy.findCareError.troubleLoadingPreferences')}
          text={t('screens.pharmacy.findCareError.errorDescription')}
          onRetry={reload}
        />
      ) : (
        <>
          <Column mb={28} onLayout={savings.onTopLayout}>
            <SearchEntry
              onPress={() => navigation.navigate(DRUG_PHARMACY_SEARCH, { reset: true, autoFocus: true })}
            />
            {showsContent && <RemindersEntry />}
            {savings.banner}
          </Column>
          {showsContent && <RecentPrescriptions />}
          <MyPharmacy
            location={favorite}
            loading={isFavoriteLoading || (isHomeLoading && !favorite)}
            onPharmacyPress={() => favorite && navigation.navigate(PHARMACY_DETAIL, { location: favorite })}
            onChooseButtonPress={() =>
              navigation.navigate(DRUG_PHARMACY_SEARCH, {
                reset: true,
                searchMode: PHARMACY_SEARCH_MODE.PHARMACY,
              })
            }
            onRetry={canRetryFavorite ? () => dispatch(fetchFavoritePharmacyLocation()) : undefined}
          />
          {showsContent && <BenefitSections coverage={coverage} />}
        </>
      )}
    </BaseScreen>
  );
}
