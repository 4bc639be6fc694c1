import { numberOf, phoneOf, textOf, textOrEmpty } from '@core/api/normalize';
import { flag, listOf, record, recordResponse, type Reader } from '@core/api/readers';
import { parseDayOfWeek } from '@core/utils/dates';

import type { PharmacyHoursEntry, PharmacyLocationsResponse, PharmacyRecord } from '../types/pharmacies';

const degrees: Reader<number> = (value) => numberOf(value) ?? 0;

const pharmacy = record<PharmacyRecord>({
  pharmacyId: textOrEmpty,
  ncpdp: textOf,
  name: textOf,
  streetAddressLine1: textOf,
  streetAddressLine2: textOf,
  city: textOf,
  state: textOf,
  zip: textOf,
  phone: phoneOf,
  geoLocation: record({ lat: degrees, lng: degrees }),
  hoursOfOperation: listOf(
    record<PharmacyHoursEntry>({
      dayOfWeek: (value) => parseDayOfWeek(textOrEmpty(value)),
      open: flag,
      open24Hours: flag,
      openingTime: textOf,
      closingTime: textOf,
    }),
  ),
  driveUpWindow: flag,
  immunizationProvided: flag,
  walkInClinic: flag,
});

/** A pharmacy without an id can't be chosen. */
export const readPharmacy: Reader<PharmacyRecord | undefined> = (value) => {
  const found = pharmacy(value);
  return found.pharmacyId ? found : undefined;
};

export const readPharmacyLocations = recordResponse(
  record<PharmacyLocationsResponse>({ pharmacies: listOf(readPharmacy), totalPrimePharmacies: numberOf }),
);
