import type { PharmacyRecord } from '../../../src/features/pharmacy/core/types/pharmacies';
import { addressesAround, homeTown, noise, pick, placeAt } from '../../places.ts';
import type { Address, Coordinates, Place } from '../../places.ts';

export interface Pharmacy extends Address {
  npi: string;
  ncpdp: string;
  name: string;
}

const chains = [
  'Cornerstone Pharmacy',
  'Northway Drug',
  'Greenleaf Pharmacy',
  'Harvest Foods Pharmacy',
  'Bellwether Drug',
  'Lantern Apothecary',
  'Tri-County Pharmacy',
  'Good Day Pharmacy',
  'Parkside Family Pharmacy',
];

/** How many pharmacies a search finds: a little more than three pages. */
const networkSize = 64;

// An NPI encodes a square of 0.01 degrees that holds at most one pharmacy, so the NPI alone finds it again.
const squaresPerDegree = 100;
const columns = 360 * squaresPerDegree;

const npiAt = ({ latitude, longitude }: Coordinates) => {
  const row = Math.floor((latitude + 90) * squaresPerDegree);
  const column = Math.floor((longitude + 180) * squaresPerDegree);
  return String(1e9 + row * columns + column);
};

function addressOf(npi: string): Address | undefined {
  const square = Number(npi) - 1e9;
  const center = placeAt({
    latitude: (Math.floor(square / columns) + 0.5) / squaresPerDegree - 90,
    longitude: ((square % columns) + 0.5) / squaresPerDegree - 180,
  });
  return addressesAround(center, 'pharmacy', 3).find((address) => npiAt(address) === npi);
}

/** Nearest first, without the addresses whose square belongs to another pharmacy. */
const npisAround = (place: Place) =>
  addressesAround(place, 'pharmacy', networkSize * 2)
    .filter((address) => addressOf(npiAt(address))?.key === address.key)
    .map(npiAt);

/** The two closest to the members' homes are the ones on their claims. */
const homeNames = ['Market Square Pharmacy', 'Cornerstone Pharmacy'];
const homeNpis = npisAround(homeTown);

export function pharmacyByNpi(npi: string | null | undefined): Pharmacy | undefined {
  const address = npi && /^1\d{9}$/.test(npi) ? addressOf(npi) : undefined;
  if (!npi || !address) return undefined;
  const name = homeNames[homeNpis.indexOf(npi)] ?? pick(chains, npi, 'chain');
  return { ...address, npi, name, ncpdp: String(address.key).slice(1) };
}

/** Nearest first. */
export const pharmaciesAround = (place: Place): Pharmacy[] =>
  npisAround(place)
    .slice(0, networkSize)
    .flatMap((npi) => pharmacyByNpi(npi) ?? [])
    .map((pharmacy) => ({ ...pharmacy, city: place.city, state: place.state, zip: place.zip }));

/** Where the members fill their prescriptions, starting with Market Square and Cornerstone. */
export const homePharmacies = pharmaciesAround(homeTown).slice(0, 5);

/** True for about that share of the pharmacies, but never for the members' own, which have no oddities. */
export const isOdd = ({ npi }: Pharmacy, oddity: string, share: number) =>
  !homePharmacies.some((home) => home.npi === npi) && noise(npi, oddity) < share;

const days = ['SUNDAY', 'MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY'].map((day) =>
  // As long as the longest name, like the records of the pharmacy system.
  day.padEnd(9),
);

/** The entry of today says whether the pharmacy is open now. */
function hoursOf(pharmacy: Pharmacy, now: Date) {
  if (isOdd(pharmacy, 'no hours', 0.08)) return undefined;
  const open24Hours = isOdd(pharmacy, 'always open', 0.15);
  const closedDay = !open24Hours && isOdd(pharmacy, 'closed today', 0.1) ? days[now.getDay()] : undefined;
  const hour = now.getHours();
  return days
    .filter((day) => day !== closedDay)
    .map((dayOfWeek) => {
      if (open24Hours) return { dayOfWeek, open: true, open24Hours };
      const [opens, closes] = dayOfWeek.startsWith('S') ? [9, 18] : [8, pick([19, 21, 22], pharmacy.npi)];
      return {
        dayOfWeek,
        open: dayOfWeek !== days[now.getDay()] || (opens <= hour && hour < closes),
        open24Hours,
        openingTime: `${opens}:00 AM`,
        closingTime: `${closes - 12}:00 PM`,
      };
    });
}

export const pharmacyRecord = (pharmacy: Pharmacy, now: Date): PharmacyRecord => ({
  pharmacyId: pharmacy.npi,
  ncpdp: pharmacy.ncpdp,
  name: pharmacy.name,
  streetAddressLine1: pharmacy.street,
  city: pharmacy.city,
  state: pharmacy.state,
  zip: pharmacy.zip,
  phone: isOdd(pharmacy, 'no phone', 0.05)
    ? '0000000000'
    : pharmacy.phone.replace(/(\d{3})(\d{3})/, '$1-$2-'),
  geoLocation: isOdd(pharmacy, 'geo', 0.05)
    ? { lat: 0, lng: 0 }
    : { lat: pharmacy.latitude, lng: pharmacy.longitude },
  hoursOfOperation: hoursOf(pharmacy, now),
  driveUpWindow: noise(pharmacy.npi, 'drive-through') < 0.5,
  immunizationProvided: noise(pharmacy.npi, 'vaccines') < 0.8,
  walkInClinic: noise(pharmacy.npi, 'clinic') < 0.3,
});
