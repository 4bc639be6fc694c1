import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { useUserResourceLink } from '@core/api/resourceHooks';
import type { ScreenProps } from '@core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { RESOURCE_NAME } from '@core/store/resourceNames';
import { ClaimExpert } from '@features/claims/public';
import { selectMedicalContactsPhoneNumber, useContactsStore } from '@features/messages/contact/public';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LoadingScreen } from '@ui/components/LoadingScreen';

import {
  pastClaimsSelector,
  rxHistoryErrorSelector,
  rxHistoryLoadingSelector,
  rxHistorySelectedDrugSelector,
} from '../../../core/selectors/cabinet';
import { getRxHistory } from '../../../core/slice';
import { PastClaim } from '../components/PastClaim';

/** A pharmacy claim has no phone number of its own, so this takes the plan's. Empty until it is known. */
function useCustomerServicePhone(): string {
  const url = useUserResourceLink(RESOURCE_NAME.CONTACTS);
  useEffect(() => {
    const { data, callApi } = useContactsStore.getState();
    if (url && !data) void callApi({ url });
  }, [url]);
  return useContactsStore(selectMedicalContactsPhoneNumber);
}

export function PharmacyPastClaimDetails({ route }: ScreenProps<'PharmacyPastClaimDetails'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const rxHistoryUrl = useAppSelector(rxHistorySelectedDrugSelector);
  const isLoading = useAppSelector(rxHistoryLoadingSelector);
  const claims = useAppSelector(pastClaimsSelector);
  const hasError = useAppSelector(rxHistoryErrorSelector);
  const { id, claim: opened } = route.params;
  const claim = opened ?? claims.find(({ documentControlNumber }) => documentControlNumber === id);
  const phone = useCustomerServicePhone();
  return (
    <BaseScreen screenTitle={t('screens.pharmacyPastClaimDetails.title')}>
      {claim && (
        <>
          <PastClaim claim={claim} />
          <ClaimExpert phone={phone} />
        </>
      )}
      {isLoading && <LoadingScreen />}
      {hasError && (
        <ErrorScreen
          heading={t('screens.pharmacyPastClaimDetails.error')}
          text={t('screens.pharmacyPastClaimDetails.errorSubheading')}
          onRetry={rxHistoryUrl ? () => dispatch(getRxHistory({ rxHistoryUrl })) : undefined}
        />
      )}
    </BaseScreen>
  );
}
