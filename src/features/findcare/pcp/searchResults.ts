import { idOf, numberOf, phoneOf, recordsOf, textOf, textOrEmpty } from '@core/api/normalize';
import { formatTextAddress } from '@core/utils/location';
import { combineStrings } from '@core/utils/text';
import { i18n } from '@resources/i18n';

import type { ProviderSearchResult } from './apiTypes';
import { PROVIDER_TYPE } from './options';
import type { ProviderAffiliations, ProviderLocation, ProviderType } from './types';

const namesOf = (list?: { name?: string }[]) =>
  recordsOf(list).map(({ name }) => ({ name: textOrEmpty(name) }));

export const getAffiliations = (
  affiliations: ProviderSearchResult['affiliations'],
): ProviderAffiliations => ({
  hospital: recordsOf(affiliations?.hospital_affiliations).map((hospital) => ({
    name: textOrEmpty(hospital.name),
    address: formatTextAddress(hospital.addr_line1, hospital.city, hospital.state, hospital.postal_code),
  })),
  group: namesOf(affiliations?.group_affiliations),
  limitedProviderNetwork: namesOf(affiliations?.lpn_affiliations),
});

export const getSpecialtyNames = (specialties: ProviderSearchResult['specialties']) =>
  namesOf(specialties?.specialties).map(({ name }) => name);

/** As it was sent, because a change of the provider returns it. */
export const getIdentifierValue = (identifiers: ProviderSearchResult['identifiers'], code: string) =>
  String(idOf(recordsOf(identifiers).find(({ type_code }) => textOf(type_code) === code)?.value));

export const getBadge = (badges: ProviderSearchResult['badges'], code: string) =>
  recordsOf(badges).find(({ type_code }) => textOf(type_code) === code);

const virtualProviderBadge = 'SLPCP';

function groupLabel(name: string | undefined, sid: string) {
  return sid ? `${name || i18n.t('screens.medicalGroupDetails.title')} #${sid}` : (name ?? '');
}

function toLocation(result: ProviderSearchResult, providerType: ProviderType): ProviderLocation {
  const [latitude, longitude] = [numberOf(result.latitude), numberOf(result.longitude)];
  const affiliations = getAffiliations(result.affiliations);
  const street = combineStrings([result.addressLine1, result.addressLine2]);
  const sid = getIdentifierValue(result.identifiers, 'SID');
  const isGroup = providerType === PROVIDER_TYPE.MG;
  return {
    acceptingNewPatients:
      result.accepting_new_patients === true || textOf(result.accepting_new_patients) === 'Y',
    address: formatTextAddress(street, result.city, result.state, result.zipCode),
    affiliations,
    badges: recordsOf(result.badges),
    coordinates: latitude && longitude ? { latitude, longitude } : undefined,
    distance: numberOf(result.distance)?.toLocaleString('en-US', { maximumFractionDigits: 1 }) ?? '',
    isVirtualProvider: !isGroup && getBadge(result.badges, virtualProviderBadge) !== undefined,
    npi: getIdentifierValue(result.identifiers, 'NPI'),
    pfi: getIdentifierValue(result.identifiers, 'PFI'),
    sid,
    phone: phoneOf(result.phone) ?? '',
    primarySpecialty: textOrEmpty(result.primary_specialty),
    providerAffiliation:
      providerType === PROVIDER_TYPE.MG_PCP ? groupLabel(affiliations.group.at(0)?.name, sid) : '',
    providerName: combineStrings([result.providerName, isGroup && sid && `#${sid}`]),
    providerId: textOrEmpty(result.providerId),
    providerType,
    specialties: getSpecialtyNames(result.specialties),
    street,
    zipCode: textOrEmpty(result.zipCode),
  };
}

/** Pins and rows are opened by id, so a result without one, or with a repeated one, is left out. */
export const getUIProvidersSearchResults = (
  providers: ProviderSearchResult[] | undefined,
  providerType: ProviderType,
): ProviderLocation[] =>
  recordsOf(providers)
    .map((result) => toLocation(result, providerType))
    .filter(
      ({ providerId }, index, all) =>
        providerId !== '' && index === all.findIndex((other) => other.providerId === providerId),
    );

/** Returns `held` itself if the page has nothing new, so the map doesn't move. */
export function appendProviderLocationResults(held: ProviderLocation[], page: readonly ProviderLocation[]) {
  const ids = new Set(held.map(({ providerId }) => providerId));
  const added = page.filter(({ providerId }) => !ids.has(providerId));
  return added.length > 0 ? [...held, ...added] : held;
}
