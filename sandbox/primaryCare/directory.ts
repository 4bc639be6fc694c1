import type { ProviderSearchRequest, ProviderSearchResult } from '../../src/features/findcare/pcp/apiTypes';
import { SPECIALTY_OPTIONS_QZ } from '../../src/features/findcare/pcp/options.ts';
import { providerSearchTexts } from '../../src/resources/translations/screens/providerSearch.ts';
import { chooseLanguage, type Language } from '../language.ts';
import { names } from '../map/town.ts';
import type { Localized } from '../members/types.ts';
import { addressesAround, noise, pick, type Address, type Place } from '../places.ts';

const firstNames =
  'Amara Ben Carmen Daniel Farah Grant Helen Isaac Julia Kenji Leah Mateo Nora Omar Ruth Simon'.split(' ');
const lastNames = (
  'Abbott Banerjee Castillo Dunne Eriksen Fontaine Gallagher Haddad Ito Jansen Kowalski Lindqvist Mensah Novak ' +
  'Ortega Park Reyes Sandoval Tran Vance Whitfield Young Zimmer'
).split(' ');

const specialtyNames = providerSearchTexts.providerSearchOptions.specialty;
const specialtiesById: Record<string, Localized> = Object.fromEntries(
  SPECIALTY_OPTIONS_QZ.map(({ key, value }) => [value, specialtyNames[key]]),
);

const specialties = [285, 318, 403, ...Object.keys(specialtiesById)].map((id) => specialtiesById[id]);

const otherSpecialties: Localized[] = [
  { en: 'Sports Medicine', es: 'Medicina deportiva' },
  { en: 'Preventive Medicine', es: 'Medicina preventiva' },
];

const groupNameOf = (key: number) =>
  `${pick(names, key, 'group')} ${pick(['Medical Group', 'Health Partners', 'Physicians', 'Family Care'], key)}`;

/** What doctors and medical groups have in common. */
function officeAt({ key, street, city, state, zip, latitude, longitude, distance, phone }: Address) {
  const hospital = {
    name: `${city} ${pick(['General Hospital', 'Medical Center'], key, 'hospital')}`,
    addr_line1: '900 Summit Ave',
    city,
    state,
    postal_code: zip,
  };
  return {
    providerId: String(key),
    addressLine1: street,
    addressLine2: noise(key, 'suite') < 0.4 ? `Suite ${pick([110, 200, 240, 305], key)}` : '',
    city,
    state,
    zipCode: zip,
    latitude,
    longitude,
    distance,
    phone,
    accepting_new_patients: noise(key, 'accepting') < 0.85,
    identifiers: [
      { type_code: 'NPI', value: `19${key}` },
      { type_code: 'PFI', value: `P${key}` },
      { type_code: 'SID', value: String(100 + (key % 900)) },
    ],
    affiliations: { hospital_affiliations: [hospital] },
  } satisfies ProviderSearchResult;
}

function doctorAt(address: Address, language: Language): ProviderSearchResult {
  const { key } = address;
  const office = officeAt(address);
  const specialty = pick(specialties, key, 'specialty');
  const other = noise(key, 'other') < 0.3 ? [pick(otherSpecialties, key)] : [];
  return {
    ...office,
    providerName: `${pick(firstNames, key, 'first')} ${pick(lastNames, key, 'last')}, ${pick(['MD', 'MD', 'DO'], key)}`,
    primary_specialty: specialty[language],
    specialties: { specialties: [specialty, ...other].map((name) => ({ name: name[language] })) },
    badges: noise(key, 'virtual') < 0.08 ? [{ type_code: 'SLPCP' }] : [],
    affiliations: {
      ...office.affiliations,
      group_affiliations: [{ name: groupNameOf(key) }],
      lpn_affiliations: noise(key, 'network') < 0.3 ? [{ name: `${address.city} Care Network` }] : [],
    },
  };
}

export const doctorsAround = (place: Place, language: Language = 'en') =>
  addressesAround(place, 'doctor', 180, 0.9).map((address) => doctorAt(address, language));

export const groupsAround = (place: Place): ProviderSearchResult[] =>
  addressesAround(place, 'medical group', 80, 1.4).map((address) => ({
    ...officeAt(address),
    providerName: groupNameOf(address.key),
  }));

export const identifierOf = ({ identifiers }: ProviderSearchResult, code: string) =>
  identifiers?.find(({ type_code }) => type_code === code)?.value;

/** All matches, nearest first. */
export function searchDirectory(place: Place, request: ProviderSearchRequest): ProviderSearchResult[] {
  const name = request.fulltext === '*' ? '' : request.fulltext.toLowerCase();
  const language = chooseLanguage(request.locale);
  const specialty = specialtiesById[request.searchSpecialtyId]?.[language];
  return (request.isPcp === 'Y' ? doctorsAround(place, language) : groupsAround(place)).filter(
    (provider) =>
      Number(provider.distance) <= Number(request.radius) &&
      provider.providerName?.toLowerCase().includes(name) &&
      (!specialty || provider.primary_specialty === specialty) &&
      (!request.identifier || identifierOf(provider, 'SID') === request.identifier) &&
      (request.contractAcceptingNewPatients !== 'Y' || provider.accepting_new_patients),
  );
}
