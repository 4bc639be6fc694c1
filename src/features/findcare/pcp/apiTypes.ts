import type { ServerId } from '@core/api/normalize';

export interface PcpLinks {
  primaryCareProviderV2Url: string;
  searchPCPUrl: string;
  updatePCPUrl: string;
  memberContactPreferencesUrl: string;
}

export interface PcpLinksResponse {
  _links?: Partial<Record<keyof PcpLinks, { href?: string }>>;
}

export interface ProviderEntry {
  /** Only the first one is shown. */
  addresses?: { addressLine1?: string; addressLine2?: string; city?: string; state?: string; zip?: string }[];
  effectiveDate?: string;
  phoneNumber?: string;
}

export interface PrimaryCareProviderEntry extends ProviderEntry {
  firstName?: string;
  lastName?: string;
  demographics?: { office?: { providerTitleCode?: string } };
  /** The NPI. */
  providerNumber?: string;
}

export interface MedicalGroupEntry extends ProviderEntry {
  groupName?: string;
  siteNumber?: string;
}

export interface PcpMember {
  mid: ServerId;
  firstName?: string;
  lastName?: string;
  dateOfBirth?: string;
  primaryCareProvider?: PrimaryCareProviderEntry[];
  medicalGroup?: MedicalGroupEntry[];
  /** The days on which a change may take effect. "monthly" allows only the first of a month. */
  effectiveDateChangeRule?: { earliestDate?: string; latestDate?: string; selectionType?: string };
}

export interface PcpViewResponse {
  providers?: { members?: PcpMember[] }[];
}

/** Flags are "Y" or empty. */
export interface ProviderSearchRequest {
  contractAcceptingNewPatients: string;
  /** A name, or "*" for any. */
  fulltext: string;
  /** A ZIP code, or latitude and longitude. */
  geoLocation: string;
  /** A medical group's number. */
  identifier: string;
  isPcp: string;
  locale: string;
  limit: string;
  mid: ServerId;
  page: string;
  /** In miles. */
  radius: string;
  searchSpecialtyId: string;
  /** Set when medical groups are searched. */
  sidProvidersValues: string;
  sort: string;
}

export interface ProviderSearchResult {
  providerId?: string | number;
  providerName?: string;
  addressLine1?: string;
  addressLine2?: string;
  city?: string;
  state?: string;
  zipCode?: string;
  latitude?: number;
  longitude?: number;
  distance?: number;
  phone?: string;
  primary_specialty?: string;
  accepting_new_patients?: boolean | 'Y' | 'N';
  badges?: { type_code?: string }[];
  identifiers?: { type_code?: string; value?: string }[];
  affiliations?: {
    hospital_affiliations?: {
      name?: string;
      addr_line1?: string;
      city?: string;
      state?: string;
      postal_code?: string;
    }[];
    group_affiliations?: { name?: string }[];
    lpn_affiliations?: { name?: string }[];
  };
  specialties?: { specialties?: { name?: string }[] };
}

export interface ProviderSearchResponse {
  providers?: ProviderSearchResult[];
  _meta?: { pages?: { total?: number | string }; counts?: { total?: number } };
}

export interface MemberContactPreferencesResponse {
  mailingAddress?: { streetAddress?: string; city?: string; state?: string; zipCode?: string };
}

export interface ProviderChangeRequest {
  pfin: string;
  changeReason: 'CP';
  npi: string;
  zipCode: string;
  pcpAddress: string;
  medicalGroupNumber: string;
  pcpName: string;
  providertype: 'PCP' | 'PCPMG';
  effectiveDate: string;
  mid: ServerId;
}

export interface ProviderChangeResponse {
  /** "OK" if the change was accepted. */
  status?: string;
}
