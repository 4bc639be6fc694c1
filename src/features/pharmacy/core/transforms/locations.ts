import { createDayOfWeekSortFunction, getCurrentDayOfWeek } from '@core/utils/dates';
import { isArrayWithLength } from '@core/utils/lists';
import { distanceBetweenCoordinates, type Coordinates } from '@core/utils/location';
import { combineStrings } from '@core/utils/text';

import type {
  DailyHours,
  PharmacyLocationsResponse,
  PharmacyRecord,
  PriceLocationMap,
  UIPharmacyLocation,
} from '../types/pharmacies';

/** The API writes midnight as "0:00 am". */
export function fixPharmacyHoursTime(time: unknown): string | null {
  if (typeof time !== 'string') return null;
  return time.toLowerCase() === '0:00 am' ? '12:00 AM' : time;
}

export const areHoursAvailableForPharmacyLocation = (pharmacy?: PharmacyRecord): boolean =>
  isArrayWithLength(pharmacy?.hoursOfOperation);

export const getPharmacyLocationDailyHours = ({ hoursOfOperation = [] }: PharmacyRecord): DailyHours[] =>
  [...hoursOfOperation].sort(createDayOfWeekSortFunction('dayOfWeek')).map((hours) => ({
    ...hours,
    openingTime: fixPharmacyHoursTime(hours.openingTime),
    closingTime: fixPharmacyHoursTime(hours.closingTime),
    isCurrentDay: hours.dayOfWeek === getCurrentDayOfWeek(),
  }));

export const getTodaysDailyHoursForLocation = (pharmacy: PharmacyRecord): DailyHours | null =>
  getPharmacyLocationDailyHours(pharmacy).find(({ isCurrentDay }) => isCurrentDay) ?? null;

const coordinatesOf = ({ geoLocation: { lat, lng } }: PharmacyRecord): Coordinates | undefined =>
  lat && lng ? { latitude: lat, longitude: lng } : undefined;

export const getPharmacyLocationDistanceFromCoordinates = (
  pharmacy: PharmacyRecord,
  point?: Partial<Coordinates>,
) => distanceBetweenCoordinates(point, coordinatesOf(pharmacy));

interface LocationOptions {
  /** The point that distances are measured from. */
  coordinates?: Partial<Coordinates>;
  priceLocationMap?: PriceLocationMap;
}

export function toUILocation(
  pharmacy: PharmacyRecord,
  { coordinates, priceLocationMap }: LocationOptions = {},
): UIPharmacyLocation {
  const { pharmacyId, name, city, state, zip, phone } = pharmacy;
  const todaysHours = getTodaysDailyHoursForLocation(pharmacy);
  return {
    pharmacyId,
    name,
    street: combineStrings([pharmacy.streetAddressLine1, pharmacy.streetAddressLine2]),
    city,
    state,
    zip,
    phone,
    coordinates: coordinatesOf(pharmacy),
    distanceInMiles: getPharmacyLocationDistanceFromCoordinates(pharmacy, coordinates),
    hasHoursAvailable: areHoursAvailableForPharmacyLocation(pharmacy),
    dailyHours: getPharmacyLocationDailyHours(pharmacy),
    todaysHours,
    isOpen24Hours: Boolean(todaysHours?.open24Hours),
    isOpenNow: Boolean(todaysHours?.open),
    hasDriveThru: Boolean(pharmacy.driveUpWindow),
    isImmunizationProvided: Boolean(pharmacy.immunizationProvided),
    isWalkInClinic: Boolean(pharmacy.walkInClinic),
    meta: priceLocationMap && { ...priceLocationMap[pharmacyId] },
  };
}

export const getUILocationsFromPharmacyLocationsResponse = (
  response?: PharmacyLocationsResponse | null,
  options?: LocationOptions,
): UIPharmacyLocation[] => response?.pharmacies.map((pharmacy) => toUILocation(pharmacy, options)) ?? [];

/** Adds a page, without the pharmacies that are already shown. */
export function appendPharmacyLocationResults(
  shown: readonly UIPharmacyLocation[] = [],
  page: readonly UIPharmacyLocation[] = [],
): UIPharmacyLocation[] {
  const shownIds = new Set(shown.map(({ pharmacyId }) => pharmacyId));
  return [...shown, ...page.filter(({ pharmacyId }) => !shownIds.has(pharmacyId))];
}
