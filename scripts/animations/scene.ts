import { baseBinding, boundWidth, controls, highlightBinding, lineWidth } from './controls.ts';
import {
  pathShapes,
  fill,
  fixed,
  group,
  layer,
  matte,
  numbered,
  rectangle,
  stroke,
  ellipse,
  type Layer,
  type Placement,
  type Point,
  type Span,
} from './format.ts';
import { captionFont, captionSize } from './glyphs.ts';
import { iconMotion, pass, rest, ringOpacity, ringSize, ringStart, slide } from './motion.ts';
import { fractionsOf, type Palette } from './palette.ts';

/** The artwork specific to a search type: the icon, and the pattern that scrolls in the tile below it. */
export interface Artwork {
  /** The icon's tip is at the origin. */
  icon: { outline: string; filling: object };
  /** How far the ring spreads around the tip. */
  ring: Point;
  pattern: { name: string; shapes: object[] };
}

const span = { to: pass };
const tileSize = 500;
const frame = rectangle([345.4, 345.4]);

export const text = (words: string, color: string, position: Point, frames: number): Layer => ({
  ...layer(5, words, { to: frames }, { position }),
  t: {
    d: {
      k: [
        {
          s: {
            s: captionSize,
            f: captionFont.fName,
            t: words,
            ca: 0,
            j: 2,
            tr: 0,
            lh: captionSize * 1.2,
            ls: 0,
            fc: fractionsOf(color),
          },
          t: 0,
        },
      ],
    },
    p: {},
    m: { g: 1, a: fixed([0, 0]) },
    a: [],
  },
});

const shape = (
  name: string,
  shapes: object[],
  placement: Placement,
  parent?: number,
  time: Span = span,
): Layer => ({
  ...layer(4, name, time, placement, parent),
  shapes,
});

/** The tile: a border, and the pattern clipped to it. */
export const tile = ({ pattern }: Artwork, { base, highlight }: Palette) => {
  const line = stroke({ color: base, bind: baseBinding, width: boundWidth });
  const center: Placement = { position: [tileSize / 2, tileSize / 2] };
  const filled = [frame, stroke({ color: base, width: boundWidth }), fill({ color: highlight })];
  return numbered([
    shape('Box', [group('Box', frame, line)], center),
    ...matte(
      shape('Box 2', [group('Box', ...filled)], center),
      shape(pattern.name, [group(pattern.name, ...pattern.shapes, line)], { position: slide }),
      'inside',
    ),
  ]);
};

/** The icon over the tile, with the caption below. The icon's whole silhouette masks the layers under it. */
export const scene = ({ icon, ring }: Artwork, palette: Palette, caption: Layer[]) => {
  const { highlight } = palette;
  const controlsAt = caption.length + 1;
  const rootAt = controlsAt + 6;
  const outline = pathShapes(icon.outline);
  const line = (bind?: string) => stroke({ color: highlight, bind, width: boundWidth });
  const silhouette = (name: string) =>
    shape(name, [group('Icon', ...outline, line(), fill({ color: highlight }))], iconMotion, controlsAt);
  const spreading = shape(
    'Circle 2',
    [
      group('Ring', ellipse(ringSize(ring)), line(highlightBinding)),
      group(
        'Frame',
        rectangle([175, 119]),
        stroke({ color: highlight, width: fixed(lineWidth), opacity: 0 }),
      ),
    ],
    { position: rest, opacity: ringOpacity },
    controlsAt,
    { from: ringStart, to: ringStart + pass, start: ringStart },
  );
  const streets: Layer = {
    ...layer(0, 'streets', span, { anchor: [tileSize / 2, tileSize / 2], position: [50, 50] }, controlsAt),
    refId: 'comp_1',
    w: tileSize,
    h: tileSize,
  };
  return numbered([
    ...caption,
    controls([0, -104], rootAt, span, palette),
    ...matte(silhouette('Icon 3'), spreading, 'outside'),
    shape(
      'Icon',
      [group('Outline', ...outline, line(highlightBinding)), icon.filling],
      iconMotion,
      controlsAt,
    ),
    ...matte(silhouette('Icon 2'), streets, 'outside'),
    layer(3, 'Zero | troke width - Color Ctrl', span, { position: [375, 812], opacity: 0 }),
  ]);
};
