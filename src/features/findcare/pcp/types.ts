import type { Coordinates } from '@core/utils/location';

/** "mg_pcp" is a search by provider name for a member who chooses a medical group. */
export type ProviderType = 'pcp' | 'mg' | 'mg_pcp';

export interface ProviderAffiliations {
  hospital: { name: string; address: string }[];
  group: { name: string }[];
  limitedProviderNetwork: { name: string }[];
}

/** A search result, ready for display. */
export interface ProviderLocation {
  acceptingNewPatients: boolean;
  address: string;
  affiliations: ProviderAffiliations;
  badges: { type_code?: string }[];
  /** Absent when the server doesn't know where the office is. */
  coordinates?: Coordinates;
  /** In miles; empty when unknown. */
  distance: string;
  isVirtualProvider: boolean;
  npi: string;
  pfi: string;
  /** The medical group's number. */
  sid: string;
  phone: string;
  primarySpecialty: string;
  providerAffiliation: string;
  providerName: string;
  providerId: string;
  providerType: ProviderType;
  specialties: string[];
  street: string;
  zipCode: string;
}

/** A current or pending PCP or medical group, ready for display. */
export interface CurrentProvider {
  name: string;
  npi: string;
  address: string;
  effectiveDate: string;
  phoneNumber: string;
  providerType: 'pcp' | 'mg';
}
