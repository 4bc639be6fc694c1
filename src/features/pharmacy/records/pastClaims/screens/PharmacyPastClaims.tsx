import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { CLAIM_CATEGORIES, ClaimCard } from '@features/claims/public';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LoadingScreen } from '@ui/components/LoadingScreen';
import { ClaimsEmptyPicture } from '@ui/pictures/ClaimsEmptyPicture';
import { Column } from '@ui/primitives/Box';

import {
  pastClaimsSelector,
  rxHistoryErrorSelector,
  rxHistoryLoadingSelector,
  rxHistorySelectedDrugSelector,
} from '../../../core/selectors/cabinet';
import { getRxHistory } from '../../../core/slice';
import type { PastPharmacyClaim } from '../../../core/types/cabinet';
import { PHARMACY_ROUTE_NAMES } from '../../../routes';
import { useLinkedRecord } from '../../useLinkedRecord';

/** The claims for each fill of one medication. */
export function PharmacyPastClaims({ navigation, route }: ScreenProps<'PharmacyPastClaims'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const {
    data: claims,
    isLoading,
    hasError,
    reload,
  } = useLinkedRecord(
    route.params.rxHistoryUrl,
    {
      url: useAppSelector(rxHistorySelectedDrugSelector),
      data: useAppSelector(pastClaimsSelector),
      isLoading: useAppSelector(rxHistoryLoadingSelector),
      hasError: useAppSelector(rxHistoryErrorSelector),
    },
    (rxHistoryUrl) => dispatch(getRxHistory({ rxHistoryUrl })),
  );
  const open = (claim: PastPharmacyClaim) => {
    const params = { id: claim.documentControlNumber, claim };
    navigation.navigate(PHARMACY_ROUTE_NAMES.PHARMACY_PAST_CLAIM_DETAILS, params);
  };

  const content = () => {
    if (isLoading) return <LoadingScreen />;
    if (hasError) {
      return (
        <ErrorScreen
          heading={t('screens.pharmacyPastClaims.error')}
          text={t('screens.pharmacyPastClaims.error', { context: 'description' })}
          onRetry={reload}
        />
      );
    }
    if (!claims?.length) {
      return (
        <ErrorScreen
          image={<ClaimsEmptyPicture />}
          heading={t('screens.pharmacyPastClaims.noResults')}
          text={t('screens.pharmacyPastClaims.noResults', { context: 'description' })}
        />
      );
    }
    return (
      <Column px={20} py={16} gap={16}>
        {claims.map((claim, index) => (
          <ClaimCard
            key={index}
            claimId={claim.documentControlNumber}
            heading={claim.pharmacy}
            insuranceClaimCategory={CLAIM_CATEGORIES.PHARMACY}
            member={claim.patient}
            serviceDate={claim.filledOn}
            total={claim.totalAllowed}
            youMayOwe={claim.amountYouMayOwe}
            onPress={() => open(claim)}
          />
        ))}
      </Column>
    );
  };

  return <BaseScreen screenTitle={t('screens.pharmacyPastClaims.title')}>{content()}</BaseScreen>;
}
