/*
 * Defines the artwork of two search animations: an icon with a highlighted part, the size of a
 * ring, and a pattern that scrolls beneath. The highlight color comes from the palette and is also
 * bound to a control. Both icons are drawn upward from a tip at about the origin, so their y
 * values are negative.
 */
import { highlightBinding } from './controls.ts';
import { pathShapes, ellipse, fill, group, rectangle } from './format.ts';
import { rest, slideLength } from './motion.ts';
import type { Palette } from './palette.ts';
import type { Artwork } from './scene.ts';
import { streets } from './streets.ts';

/**
 * The head is widest at y = -92.5, which is also the center of the dot that fills it.
 */
const pin =
  'M-5.5 -3.2C-12 -10.5 -24 -26.5 -33 -43C-41 -57.5 -47.5 -75 -47.5 -92.5C-47.5 -105.1 -42.5 -117.2 -33.6 -126.1' +
  'C-24.7 -135 -12.6 -140 0 -140C12.6 -140 24.7 -135 33.6 -126.1C42.5 -117.2 47.5 -105.1 47.5 -92.5' +
  'C47.5 -75 41 -57.5 33 -43C24 -26.5 12 -10.5 5.5 -3.2C2.8 0 -2.8 0 -5.5 -3.2Z';

/** Streets scroll under a location pin; used for location searches. */
export const map = ({ highlight }: Palette): Artwork => ({
  icon: {
    outline: pin,
    filling: group('Dot', ellipse([27, 27], [0, -92.5]), fill({ color: highlight, bind: highlightBinding })),
  },
  ring: [116, 59],
  pattern: { name: 'Street', shapes: pathShapes(streets()) },
});

/**
 * Must equal the height of the path below, which runs from y = -140 to 0, or the capsule won't
 * line up with the pockets.
 */
const capsuleHeight = 140;
const capsule =
  'M-34 -34C-34 -15.2 -18.8 0 0 0C18.8 0 34 -15.2 34 -34L34 -106' +
  'C34 -124.8 18.8 -140 0 -140C-18.8 -140 -34 -124.8 -34 -106Z';
/**
 * Starts at the capsule's middle, y = -70, and follows the same curves, so the color meets the
 * outline exactly.
 */
const lowerHalf = 'M-34 -70L34 -70L34 -34C34 -15.2 18.8 0 0 0C-18.8 0 -34 -15.2 -34 -34Z';

/** The pockets of a blister pack; the capsule comes to rest on one of them. */
const pockets = () => {
  // Rows are a fifth of the slide apart, so moving by the full slide length brings the pattern
  // back onto itself. Row 1 lies half a slide above the capsule's middle and row 6 half a slide
  // below it. The two columns mirror each other around x = 0.
  const [column, tip] = [rest[0] - 50, rest[1] - 50];
  const distance = slideLength / 5;
  const first = tip - capsuleHeight / 2 - slideLength / 2 - distance;
  return Array.from({ length: 8 }, (_, row) =>
    [-column, column].map((x) => rectangle([58, 102], 29, [x, first + row * distance])),
  ).flat();
};

/** A blister pack scrolls under a capsule; used for drug searches. */
export const medicines = ({ highlight }: Palette): Artwork => ({
  icon: {
    outline: capsule,
    filling: group('Half', ...pathShapes(lowerHalf), fill({ color: highlight, bind: highlightBinding })),
  },
  ring: [156, 70],
  pattern: { name: 'Pockets', shapes: pockets() },
});
