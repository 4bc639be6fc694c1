import { keyed, type Key, type Point } from './format.ts';

/** The duration of one pass, in frames: the icon swings over the tile, lands and emits a ring. */
export const pass = 120;
export const frameRate = 60;
export const landing = 98.4;

/** Where the icon's tip rests, right of and below the tile's center. */
export const rest: Point = [119, 113.2];

const swing: readonly Key[] = [
  {
    at: 0,
    value: [...rest, 0],
    curve: [
      [-30, -14],
      [6, 50],
    ],
  },
  {
    at: 21.6,
    value: [6.1, -6, 0],
    curve: [
      [-8, -66],
      [-54, -30],
    ],
  },
  {
    at: 52.8,
    value: [177.1, -43.7, 0],
    curve: [
      [30, 17],
      [26, -26],
    ],
  },
  {
    at: 79.2,
    value: [81.4, -37.4, 0],
    curve: [
      [-30, 30],
      [-10, -60],
    ],
  },
  { at: landing, value: [...rest, 0] },
];

const lean: readonly Key[] = [
  { at: 0, value: [0] },
  { at: 21.6, value: [-48] },
  { at: 57.6, value: [38] },
  { at: 81.6, value: [-35] },
  { at: landing, value: [0] },
];

export const iconMotion = { position: keyed('soft', swing), rotation: keyed('soft', lean) };

/** The pattern repeats after this distance, so that passes loop seamlessly. */
export const slideLength = 742;

export const slide = keyed('soft', [
  { at: 0, value: [250, 250 - slideLength / 2, 0] },
  { at: 86.4, value: [250, 250 + slideLength / 2, 0] },
]);

export const ringStart = 84;

export const ringSize = (widest: Point) =>
  keyed('soft', [
    { at: ringStart, value: [0, 0] },
    { at: pass, value: widest },
  ]);

export const ringOpacity = keyed('soft', [
  { at: ringStart, value: [0] },
  { at: 102, value: [100] },
  { at: pass, value: [0] },
]);
