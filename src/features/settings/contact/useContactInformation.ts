import { useEffect, useLayoutEffect } from 'react';

import { formatCityStateZip } from '@core/utils/location';
import { combineStrings } from '@core/utils/text';

import { usePreferences } from '../preferences/usePreferences';

import { selectContactInformationRefreshData, useContactInformationStore } from './stores';

/** Keeps the contact information store in step with the preferences, and reloads them after a failed save. */
export function useContactInformation() {
  const preferences = usePreferences();
  const { data, reread } = preferences;
  const refreshData = useContactInformationStore(selectContactInformationRefreshData);

  useEffect(() => {
    if (!refreshData) return;
    useContactInformationStore.getState().setRefreshData(false);
    reread?.();
  }, [refreshData, reread]);

  // Before paint, or the rows would flash "No email on file".
  useLayoutEffect(() => {
    if (!data) return;
    const { phoneNumber, textPhoneNumber, email, mailingAddress = {} } = data.preferredContactInfo ?? {};
    const { addressLine1, addressLine2, city, state, zip } = mailingAddress;
    useContactInformationStore.setState({
      phoneNumber: phoneNumber ?? '',
      textPhoneNumber: textPhoneNumber?.number ?? '',
      email: email ?? '',
      street: combineStrings([addressLine1, addressLine2]),
      cityStateZip: formatCityStateZip(city, state, zip, { truncateZip: true }),
    });
  }, [data]);

  return preferences;
}
