import {
  gridAt,
  landAt,
  modulo,
  names,
  noise,
  pick,
  pointAt,
  riverColumn,
  streetName,
  type Coordinates,
} from './map/town.ts';

export { noise, pick, type Coordinates };

export interface Place extends Coordinates {
  city: string;
  state: string;
  zip: string;
}

export interface Address extends Place {
  /** Eight digits that stay the same for this address from one search to the next. Derive ids and details from it. */
  key: number;
  street: string;
  /** Ten digits, in the range reserved for fiction. */
  phone: string;
  /** Miles from the searched place, to one decimal. */
  distance: number;
}

/** Where the members live. */
export const homeTown: Place = {
  city: 'Alder Falls',
  state: 'QV',
  zip: '55120',
  latitude: 41.8815,
  longitude: -93.0977,
};

const round = (value: number, decimals: number) => Number(value.toFixed(decimals));

function milesBetween(from: Coordinates, to: Coordinates): number {
  const middle = (from.latitude + to.latitude) / 2;
  const east = (to.longitude - from.longitude) * Math.cos((middle * Math.PI) / 180);
  return Math.hypot(east, to.latitude - from.latitude) * 69.09;
}

/** An invented town somewhere in the contiguous United States. */
const townOf = (seed: string): Place => ({
  city: `${pick(names, seed, 'name')} ${pick(['Falls', 'Heights', 'Grove', 'Springs', 'Creek', 'Ridge'], seed)}`,
  state: homeTown.state,
  zip: String(10000 + Math.floor(noise(seed, 'zip') * 89999)),
  latitude: round(33 + noise(seed, 'latitude') * 12, 4),
  longitude: round(-115 + noise(seed, 'longitude') * 32, 4),
});

export const placeAt = ({ latitude, longitude }: Coordinates): Place => {
  const isHome = milesBetween(homeTown, { latitude, longitude }) < 8;
  const town = isHome ? homeTown : townOf(`${Math.round(latitude * 5)},${Math.round(longitude * 5)}`);
  return { ...town, latitude, longitude };
};

/** Finds a ZIP code, "city, ST" or "latitude, longitude". Any well-formed text is a place, and always the same one. */
export function findPlace(text: string | undefined): Place | undefined {
  const query = text?.trim() ?? '';
  if (/^\d{5}$/.test(query)) return query === homeTown.zip ? homeTown : { ...townOf(query), zip: query };

  const [, latitude, longitude] = /^(-?[\d.]+)\s*,\s*(-?[\d.]+)$/.exec(query)?.map(Number) ?? [];
  if (Math.abs(latitude) <= 85 && Math.abs(longitude) <= 180) return placeAt({ latitude, longitude });

  const [, name, code] = /^([^\d,]+?)\s*,\s*([a-z]{2})$/i.exec(query) ?? [];
  if (!name) return undefined;
  const city = name.toLowerCase().replace(/(^|[\s-])\p{L}/gu, (start) => start.toUpperCase());
  const state = code.toUpperCase();
  return city === homeTown.city && state === homeTown.state
    ? homeTown
    : { ...townOf(`${city},${state}`), city, state };
}

function addressInCell(place: Place, kind: string, x: number, y: number, size: number): Address | undefined {
  const column = (x + noise(kind, x, y, 'column')) * size;
  const row = Math.floor((y + noise(kind, x, y, 'row')) * size);
  if (landAt(column, row) === 'park' || Math.abs(riverColumn(column, row) - column) < 1.5) return undefined;
  const point = pointAt(column, row + 0.2);
  const key = 10_000_000 + Math.floor(noise(kind, x, y) * 90_000_000);
  return {
    ...place,
    key,
    street: `${100 + Math.floor(modulo(column, 45) * 50) * 2} ${streetName(row)}`,
    phone: `${pick(['515', '641', '319'], key)}55501${String(key).slice(-2)}`,
    latitude: round(point.latitude, 6),
    longitude: round(point.longitude, 6),
    distance: round(milesBetween(place, point), 1),
  };
}

/**
 * The `count` addresses closest to a place, nearest first, on the streets that the map tiles show. Each `kind`
 * ("pharmacy", "doctor") has its own fixed addresses, about `spacing` miles apart, so overlapping searches agree.
 */
export function addressesAround(place: Place, kind: string, count: number, spacing = 0.7): Address[] {
  const size = Math.max(1, Math.round(spacing * 10));
  const { column, row } = gridAt(place);
  const reach = Math.ceil(Math.sqrt(count)) + 1;
  const steps = Array.from({ length: 2 * reach + 1 }, (_, index) => index - reach);
  const [x, y] = [Math.floor(column / size), Math.floor(row / size)];
  return steps
    .flatMap((east) => steps.flatMap((north) => addressInCell(place, kind, x + east, y + north, size) ?? []))
    .sort((first, second) => milesBetween(place, first) - milesBetween(place, second))
    .slice(0, count);
}
