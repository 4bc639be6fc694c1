import { useCallback } from 'react';

import type { ServerId } from '@core/api/normalize';
import { createPlanGuard } from '@core/session/generations';
import { formatDateFromFormatToFormat, SHORT_DATE_FORMAT } from '@core/utils/dates';

import { trackProviderSelection } from './analytics';
import type { ProviderChangeRequest } from './apiTypes';
import { PROVIDER_TYPE } from './options';
import {
  selectUpdatePCPSuccessStatus,
  useMemberContactPreferencesStore,
  useUpdatePrimaryCareProvidersStore,
} from './stores/changeStores';
import { selectNewProviderEffectiveDate, useSearchPrimaryCareProvidersStore } from './stores/searchStore';
import { useViewPrimaryCareProvidersStore } from './stores/viewStore';
import type { ProviderLocation } from './types';

export function useMemberContactPreferences(mid: ServerId) {
  const { loading, error, callApi } = useMemberContactPreferencesStore();
  const callMemberContactPreferences = useCallback(() => {
    const { links } = useViewPrimaryCareProvidersStore.getState();
    void callApi({ method: 'POST', url: links.memberContactPreferencesUrl, data: { mid } });
  }, [callApi, mid]);
  return { loading, error, callMemberContactPreferences };
}

export function useUpdatePrimaryCareProviders(location: ProviderLocation, mid: ServerId) {
  /** Resolves to whether the server accepted this change. */
  async function callUpdatePrimaryCareProvider(): Promise<boolean> {
    const view = useViewPrimaryCareProvidersStore.getState();
    const date = selectNewProviderEffectiveDate(useSearchPrimaryCareProvidersStore.getState());
    const data: ProviderChangeRequest = {
      pfin: location.pfi,
      changeReason: 'CP',
      npi: location.npi,
      zipCode: location.zipCode,
      pcpAddress: location.street,
      medicalGroupNumber: location.sid,
      // The group's number was appended for display.
      pcpName: location.providerName.replace(/ #\d+/g, ''),
      providertype: location.providerType === PROVIDER_TYPE.PCP ? 'PCP' : 'PCPMG',
      effectiveDate: formatDateFromFormatToFormat(date, { toFormat: SHORT_DATE_FORMAT }),
      mid,
    };
    trackProviderSelection(location.providerType);
    const stillSamePlan = createPlanGuard();
    const { callApi } = useUpdatePrimaryCareProvidersStore.getState();
    const outcome = await callApi({ method: 'POST', url: view.links.updatePCPUrl, data });
    const isAccepted = selectUpdatePCPSuccessStatus(outcome);
    // After a failure, too: perhaps only the response was lost.
    if (stillSamePlan()) void view.reloadViewPCP(isAccepted ? mid : undefined);
    return isAccepted;
  }

  return { callUpdatePrimaryCareProvider };
}
