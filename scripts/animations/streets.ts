import { slideLength } from './motion.ts';

type Corner = readonly [number, number];

const halfWidth = 507;
const halfHeight = 765;

/** Each cross street: its height, its slope, and where the three avenues meet it. */
const crossStreets = [
  { height: -558, slope: 0, avenues: [-96, -34, 84] },
  { height: -388, slope: 0.14, avenues: [-96, 30, 84] },
  { height: -187, slope: 0, avenues: [-70, 30, 112] },
  { height: 0, slope: -0.16, avenues: [-70, -34, 112] },
];

/** The tile shows each place again after one slide; farther streets are never seen. */
const rows = [-1, 0, 1]
  .flatMap((time) =>
    crossStreets.map((street) => ({ ...street, height: street.height + time * slideLength })),
  )
  .filter(({ height }) => Math.abs(height) < 600)
  .map(({ height, slope, avenues }) =>
    [-halfWidth, ...avenues, halfWidth].map((x): Corner => [x, Math.round(height + slope * x)]),
  );

const avenue = (column: number): Corner[] => {
  const corners = rows.map((row) => row[column]);
  const [first, last] = [corners[0], corners[corners.length - 1]];
  return [[first[0], -halfHeight], ...corners, [last[0], halfHeight]];
};

/** To and fro, so that one street begins where the one before it ended. */
const turning = (streets: readonly Corner[][]) =>
  streets.flatMap((street, index) => (index % 2 ? street.toReversed() : street));

/** The whole map as one closed line through all streets; it turns far outside the tile, where nobody sees it. */
export const streets = () => {
  const upFromTheEast = turning([3, 2, 1].map((column) => avenue(column).toReversed()));
  return `M${[...turning(rows), ...upFromTheEast].map((corner) => corner.join(' ')).join('L')}Z`;
};
