import type { Coordinates } from '@core/utils/location';

export interface PharmacyHoursEntry {
  /** "MONDAY" and so on. */
  dayOfWeek: string;
  open: boolean;
  open24Hours: boolean;
  openingTime?: string;
  closingTime?: string;
}

export interface PharmacyRecord {
  /** The pharmacy's NPI. */
  pharmacyId: string;
  ncpdp?: string;
  name?: string;
  streetAddressLine1?: string;
  streetAddressLine2?: string;
  city?: string;
  state?: string;
  zip?: string;
  phone?: string;
  /** 0 if unknown. */
  geoLocation: { lat: number; lng: number };
  hoursOfOperation?: PharmacyHoursEntry[];
  driveUpWindow?: boolean;
  immunizationProvided?: boolean;
  walkInClinic?: boolean;
}

export interface PharmacyLocationsResponse {
  pharmacies: PharmacyRecord[];
  totalPrimePharmacies?: number;
}

/** The body of the PUT that changes the favorite, and its response. Null removes the favorite. */
export interface FavoritePharmacyChange {
  favoritePharmacyNpi: string | null;
}

/** A search has one form of place: ZIP code, city and state, NPI, or latitude with longitude. */
export interface LocationSearchParams extends Partial<Coordinates> {
  zipCode?: string;
  cityState?: string;
  npiCode?: string;
  pageNumber?: number;
  radius?: number;
  resultsPerPage?: number;
}

export interface DailyHours extends Omit<PharmacyHoursEntry, 'openingTime' | 'closingTime'> {
  openingTime: string | null;
  closingTime: string | null;
  isCurrentDay: boolean;
}

/** Dollar strings, or "N/A". */
export interface SupplyPrices {
  days30Price?: string;
  days90Price?: string;
}

/** Keyed by NPI. */
export type PriceLocationMap = Partial<Record<string, SupplyPrices>>;

export interface UIPharmacyLocation {
  pharmacyId: string;
  name?: string;
  street: string;
  city?: string;
  state?: string;
  zip?: string;
  phone?: string;
  /** Absent if the position is unknown. */
  coordinates?: Coordinates;
  distanceInMiles?: number;
  hasHoursAvailable: boolean;
  dailyHours: DailyHours[];
  todaysHours: DailyHours | null;
  isOpen24Hours: boolean;
  isOpenNow: boolean;
  hasDriveThru: boolean;
  isImmunizationProvided: boolean;
  isWalkInClinic: boolean;
  meta?: SupplyPrices;
}
