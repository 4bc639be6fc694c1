import { slideLength } from './motion.ts';

type Vertex = readonly [number, number];

const halfWidth = 507;
const halfHeight = 765;

/** Each cross street's y offset, slope, and the x positions where the three avenues meet it. */
const crossStreets = [
  { height: -558, slope: 0, avenues: [-96, -34, 84] },
  { height: -388, slope: 0.14, avenues: [-96, 30, 84] },
  { height: -187, slope: 0, avenues: [-70, 30, 112] },
  { height: 0, slope: -0.16, avenues: [-70, -34, 112] },
];

/** The pattern repeats every `slideLength`; streets that never become visible are dropped. */
const rows = [-1, 0, 1]
  .flatMap((time) =>
    crossStreets.map((street) => ({ ...street, height: street.height + time * slideLength })),
  )
  .filter(({ height }) => Math.abs(height) < 600)
  .map(({ height, slope, avenues }) =>
    [-halfWidth, ...avenues, halfWidth].map((x): Vertex => [x, Math.round(height + slope * x)]),
  );

const avenue = (column: number): Vertex[] => {
  const vertices = rows.map((row) => row[column]);
  const [first, last] = [vertices[0], vertices[vertices.length - 1]];
  return [[first[0], -halfHeight], ...vertices, [last[0], halfHeight]];
};

/** Reverses every other street, so that each starts on the side where the previous one ended. */
const zigzag = (streets: readonly Vertex[][]) =>
  streets.flatMap((street, index) => (index % 2 ? street.toReversed() : street));

/** The whole map as one closed path through all streets; the connecting segments are outside the tile. */
export const streets = () => {
  const upFromTheEast = zigzag([3, 2, 1].map((column) => avenue(column).toReversed()));
  return `M${[...zigzag(rows), ...upFromTheEast].map((vertex) => vertex.join(' ')).join('L')}Z`;
};
