import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useUserResourceLink } from '@core/api/resourceLinks';
import type { ScreenProps } from '@core/navigation/routes';
import { useAppSelector } from '@core/store/hooks';
import { RESOURCE_NAME } from '@core/store/resourceNames';
import { ClaimExpert } from '@features/claims/public';
import { selectMedicalContactsPhoneNumber, useContactsStore } from '@features/messages/contact/public';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';

import { pastClaimsSelector, rxHistoryErrorSelector } from '../../../core/selectors/cabinet';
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
  const claims = useAppSelector(pastClaimsSelector);
  const hasError = useAppSelector(rxHistoryErrorSelector);
  const [claim] = useState(() =>
    claims.find(({ documentControlNumber }) => documentControlNumber === route.params.id),
  );
  const phone = useCustomerServicePhone();
  return (
    <BaseScreen screenTitle={t('screens.pharmacyPastClaimDetails.title')}>
      {claim && (
        <>
          <PastClaim claim={claim} />
          <ClaimExpert phone={phone} />
        </>
      )}
      {!claim && hasError && (
        <ErrorScreen
          heading={t('screens.pharmacyPastClaimDetails.error')}
          text={t('screens.pharmacyPastClaimDetails.errorSubheading')}
        />
      )}
    </BaseScreen>
  );
}
