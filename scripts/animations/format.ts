import { fractionsOf } from './palette.ts';
import { pathsFrom } from './paths.ts';

/** Small builders for the parts of an animation document; the format defines the short property names. */

export type Point = readonly [number, number];

export interface Value {
  a: 0 | 1;
  k: unknown;
  /** An expression, for players that evaluate them; the others take `k`. */
  x?: string;
}

export const fixed = (k: number | readonly number[]): Value => ({ a: 0, k });

export interface Key {
  at: number;
  value: readonly number[];
  /** Bezier tangents of the motion path to the next keyframe, relative to this keyframe and the next one. */
  curve?: readonly [Point, Point];
}

type Easing = 'even' | 'soft';

const handles = {
  even: { o: { x: 0.167, y: 0.167 }, i: { x: 0.833, y: 0.833 } },
  soft: { o: { x: 0.4, y: 0 }, i: { x: 0.6, y: 1 } },
};

/** An animated value, with linear or ease-in-out interpolation between keyframes. */
export const keyed = (easing: Easing, keys: readonly Key[]): Value => ({
  a: 1,
  k: keys.map(({ at, value, curve }, index) => {
    const next = keys[index + 1];
    if (!next) return { t: at, s: value };
    const tangents = curve && { to: [...curve[0], 0], ti: [...curve[1], 0] };
    return { t: at, s: value, e: next.value, ...handles[easing], ...tangents };
  }),
});

export interface Placement {
  anchor?: Point;
  position?: Point | Value;
  scale?: number;
  rotation?: Value;
  opacity?: number | Value;
}

const isValue = (value: unknown): value is Value =>
  typeof value === 'object' && value !== null && 'k' in value;

export const transform = ({
  anchor = [0, 0],
  position = [0, 0],
  scale = 100,
  rotation,
  opacity = 100,
}: Placement) => ({
  o: isValue(opacity) ? opacity : fixed(opacity),
  r: rotation ?? fixed(0),
  p: isValue(position) ? position : fixed([...position, 0]),
  a: fixed([...anchor, 0]),
  s: fixed([scale, scale, 100]),
});

export interface Span {
  from?: number;
  to: number;
  start?: number;
}

export interface Layer {
  ty: number;
  nm: string;
  [field: string]: unknown;
}

/** The properties common to all layer types. */
export const layer = (
  type: number,
  name: string,
  span: Span,
  placement: Placement,
  parent?: number,
): Layer => ({
  ddd: 0,
  ty: type,
  nm: name,
  ...(parent && { parent }),
  sr: 1,
  ks: transform(placement),
  ao: 0,
  ip: span.from ?? 0,
  op: span.to,
  st: span.start ?? 0,
  bm: 0,
});

/** Assigns 1-based indices in list order; layers refer to their parent by this index. */
export const numbered = (layers: readonly Layer[]) =>
  layers.map((each, index) => ({ ...each, ind: index + 1 }));

/** A track matte: `cut` is visible only where `source` is opaque (inside) or transparent (outside). */
export const matte = (source: Layer, cut: Layer, where: 'inside' | 'outside'): Layer[] => [
  { ...source, td: 1 },
  { ...cut, tt: where === 'inside' ? 1 : 2 },
];

const color = (hex: string) => fixed([...fractionsOf(hex), 1]);

interface Paint {
  color: string;
  bind?: string;
  width?: Value;
  opacity?: number;
}

export const stroke = ({ color: hex, bind, width = fixed(0), opacity = 100 }: Paint) => ({
  ty: 'st',
  c: { ...color(hex), ...(bind && { x: bind }) },
  o: fixed(opacity),
  w: width,
  lc: 2,
  lj: 2,
});

export const fill = ({ color: hex, bind, opacity = 100 }: Paint) => ({
  ty: 'fl',
  c: { ...color(hex), ...(bind && { x: bind }) },
  o: fixed(opacity),
  r: 1,
});

export const pathShapes = (data: string) =>
  pathsFrom(data).map((path) => ({ ty: 'sh', ks: { a: 0, k: path } }));

export const ellipse = (size: Point | Value, center: Point = [0, 0]) => ({
  ty: 'el',
  d: 1,
  s: isValue(size) ? size : fixed(size),
  p: fixed(center),
});

export const rectangle = (size: Point, radius = 0, center: Point = [0, 0]) => ({
  ty: 'rc',
  d: 1,
  s: fixed(size),
  p: fixed(center),
  r: fixed(radius),
});

export const group = (name: string, ...items: object[]) => ({
  ty: 'gr',
  nm: name,
  it: [...items, { ty: 'tr', ...transform({}) }],
});
