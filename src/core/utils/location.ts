import { capitalizeFirstLetter, combineStrings } from './text';

export interface Coordinates {
  latitude: number;
  longitude: number;
}

export const stateAbbreviations: readonly string[] = (
  'AL AK AZ AR CA CO CT DE DC FL GA HI ID IL IN IA KS KY LA ME MD MA MI MN MS MO MT NE NV NH NJ NM NY NC ND ' +
  'OH OK OR PA RI SC SD TN TX UT VT VA WA WV WI WY AS GU MP PR VI'
).split(' ');

const planRegions = ['QV', 'QW', 'QX', 'QY', 'QZ'];

export const isValidZip = (text: string): boolean => /^\d{5}$/.test(text);

/** Also accepts plan region codes, which members use in their addresses. */
export const isValidState = (code: string): boolean =>
  [...stateAbbreviations, ...planRegions].includes(code.toUpperCase());

export const hasDigit = (text: string): boolean => /\d/.test(text);

export function isValidCityStateFormat(text: string): boolean {
  const [city, state] = text.split(',').map((part) => part.trim());
  if (state === undefined) return false;
  return city.length >= 3 && !hasDigit(city) && state.length === 2 && isValidState(state);
}

/** Leaves out what may follow the state, such as the country. */
export const formatCityStateForAPI = (text: string): string =>
  text
    .split(',', 2)
    .map((part) => part.trim())
    .join(',');

/** The query parameters of a place; undefined unless it is a ZIP code, "City, ST" or a position. */
export function generateLocationParam(
  location: string | Partial<Coordinates> | null | undefined,
): { zipCode: string } | { cityState: string } | Coordinates | undefined {
  if (typeof location === 'string') {
    if (isValidZip(location)) return { zipCode: location };
    return isValidCityStateFormat(location) ? { cityState: formatCityStateForAPI(location) } : undefined;
  }
  // A coordinate of 0 counts as missing.
  return location?.latitude && location.longitude
    ? { latitude: location.latitude, longitude: location.longitude }
    : undefined;
}

export function formatPharmacySearchPhraseForDisplay(value: unknown): string {
  if (typeof value !== 'string') return '';
  if (!isValidCityStateFormat(value)) return value;
  const [city, state] = value.split(',').map((part) => part.trim());
  return `${capitalizeFirstLetter(city)}, ${state.toUpperCase()}`;
}

export const truncateZip = (value: unknown): string =>
  typeof value === 'string' ? value.trim().slice(0, 5) : '';

/** "City, ST 12345", omitting missing parts. */
export function formatCityStateZip(
  city: unknown,
  state: unknown,
  zip: unknown,
  options: { truncateZip?: boolean } = {},
): string {
  const code = options.truncateZip ? truncateZip(zip) : combineStrings([zip]);
  const region = combineStrings([state, code].filter((part) => typeof part === 'string'));
  const town = typeof city === 'string' ? city.trim() : '';
  return combineStrings([town && region ? `${town},` : town, region]);
}

export function formatTextAddress(
  firstLine: unknown,
  city: unknown,
  state: unknown,
  zip: unknown,
  secondLine?: unknown,
): string {
  const street = combineStrings([firstLine, secondLine]);
  return (
    street && combineStrings([street, formatCityStateZip(city, state, zip, { truncateZip: true })], ', ')
  );
}

interface PharmacyLocation {
  name?: string;
  street?: string;
  city?: string;
  state?: string;
  zip?: string;
}

export const getPharmacyLocationDescriptionString = (
  location: PharmacyLocation | null | undefined,
  { separator = ' ' }: { separator?: string } = {},
): string =>
  location
    ? combineStrings(
        [
          location.name,
          location.street,
          formatCityStateZip(location.city, location.state, location.zip, { truncateZip: true }),
        ],
        separator,
      )
    : '';

const earthDiameterInKilometers = 12742;
const milesPerKilometer = 0.621371;

/** Great-circle distance in miles. A coordinate of 0 is treated as unknown. */
export function distanceBetweenCoordinates(
  a: Partial<Coordinates> | null | undefined,
  b: Partial<Coordinates> | null | undefined,
): number | undefined {
  if (!a?.latitude || !a.longitude || !b?.latitude || !b.longitude) return undefined;
  const cosine = (degrees: number) => Math.cos((degrees * Math.PI) / 180);
  const h =
    0.5 -
    cosine(b.latitude - a.latitude) / 2 +
    (cosine(a.latitude) * cosine(b.latitude) * (1 - cosine(b.longitude - a.longitude))) / 2;
  return earthDiameterInKilometers * Math.asin(Math.sqrt(h)) * milesPerKilometer;
}
