/**
 * An invented town without an edge: a gently bent street grid that covers the globe. Avenues run north along whole
 * columns and streets run east along whole rows. The map tiles and the addresses in `places.ts` both come from here.
 */
export interface Coordinates {
  latitude: number;
  longitude: number;
}

/** The size of a block, in degrees. */
export const block = { latitude: 0.0015, longitude: 0.002 };

/** Blocks on each side of a district, which is a park, a shopping area or houses. */
export const districtSize = 4;

/** A stable pseudo-random number from 0 to just below 1. */
export function noise(...parts: (string | number)[]): number {
  let hash = 2166136261;
  for (const character of parts.join('/')) hash = Math.imul(hash ^ character.charCodeAt(0), 16777619);
  hash = Math.imul(hash ^ (hash >>> 16), 2246822507);
  hash = Math.imul(hash ^ (hash >>> 13), 3266489909);
  return ((hash ^ (hash >>> 16)) >>> 0) / 2 ** 32;
}

/** A stable choice from a list. */
export const pick = <Item>(items: readonly Item[], ...parts: (string | number)[]): Item =>
  items[Math.floor(noise(...parts) * items.length)];

export const modulo = (value: number, divisor: number) => ((value % divisor) + divisor) % divisor;

export const pointAt = (column: number, row: number): Coordinates => ({
  latitude: (row + 0.9 * Math.sin(column / 11)) * block.latitude,
  longitude: (column + 1.1 * Math.sin(row / 13)) * block.longitude,
});

/** The inverse of `pointAt`, to within a fraction of a block. */
export function gridAt({ latitude, longitude }: Coordinates) {
  const column = longitude / block.longitude - 1.1 * Math.sin(latitude / block.latitude / 13);
  return { column, row: latitude / block.latitude - 0.9 * Math.sin(column / 11) };
}

export const names = (
  'Alder Aspen Birch Canal Cedar Chestnut Clover Dover Elm Fairview Foundry Garden Harbor Hawthorn Hickory ' +
  'Juniper Kestrel Lakeview Laurel Linden Magnolia Maple Meadow Mill Orchard Poplar Prairie Quarry Rowan ' +
  'Spruce Summit Sycamore Tanner Union Walnut Willow Winter'
).split(' ');

// The steps share no factor with the number of names, so neighboring roads never have the same name.
export const streetName = (row: number) => `${names[modulo(row * 10, names.length)]} St`;
export const avenueName = (column: number) => `${names[modulo(column * 14, names.length)]} Ave`;

export const riverSpacing = 90;

/** The column at which the river closest to `column` crosses a row. */
export const riverColumn = (column: number, row: number) =>
  Math.round(column / riverSpacing) * riverSpacing + 5 * Math.sin(row / 9) + 1.5 * Math.sin(row / 3.7);

export function landAt(column: number, row: number): 'park' | 'shops' | 'houses' {
  const chance = noise('land', Math.floor(column / districtSize), Math.floor(row / districtSize));
  if (chance < 0.07) return 'park';
  return chance < 0.16 ? 'shops' : 'houses';
}
