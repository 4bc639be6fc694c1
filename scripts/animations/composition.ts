/*
 * Assembles a complete Lottie document from artwork, a palette, a caption and a timeline. The
 * scene and the pattern tile become reusable compositions in the assets, and the top level shows
 * the scene in front of a card. The timeline sets the length, scaling and fading, while optional
 * guide layers are slotted in between for editing.
 */
import { sceneName } from './controls.ts';
import { fill, fixed, group, layer, numbered, rectangle, stroke, type Layer } from './format.ts';
import { captionFont } from './glyphs.ts';
import { frameRate, pass } from './motion.ts';
import type { Palette } from './palette.ts';
import { scene, text, tile, type Artwork } from './scene.ts';
import type { Timeline } from './timeline.ts';

const width = 750;
const height = 1624;
/**
 * Used as both anchor and position, so a layer scales around the middle of the canvas and stays in
 * place.
 */
const center = [width / 2, height / 2] as const;

/**
 * The scale applies to the rectangle too: a side of 622.031 at 69.231 percent is drawn about 431
 * wide.
 */
const card = (color: string, frames: number): Layer => ({
  ...layer(4, 'Shape Layer 1', { to: frames }, { position: [362.984, 800.984], scale: 69.231 }),
  shapes: [
    group(
      'Card',
      rectangle([622.031, 622.031], 64, [12.016, -44.984]),
      stroke({ color, width: fixed(0) }),
      fill({ color }),
    ),
  ],
});

/** A hidden layer: a dark background for previewing the animation in an editor. */
export const backdrop = (color: string, frames: number): Layer => ({
  ...layer(1, 'White Solid 3', { to: frames }, { anchor: center, position: center }),
  sw: width,
  sh: height,
  sc: color,
  hd: true,
});

export interface Composition {
  name: string;
  caption: string;
  artwork: Artwork;
  palette: Palette;
  timeline: Timeline;
  /** Invisible helper layers around the scene and the caption, for use in an editor. */
  guides?: { aboveScene?: Layer[]; aboveCaption?: Layer[]; belowCard?: Layer[] };
}

/**
 * Layers listed first are drawn on top, so the order of the lists is the stacking order. The scene
 * has to come before the card, or the card would cover it.
 */
export const documentOf = ({ name, caption, artwork, palette, timeline, guides = {} }: Composition) => {
  const { frames, scale, opacity, time } = timeline;
  // The reference has to match the id of the scene's asset below. Time remapping is added only if
  // the timeline has it; otherwise the scene plays at its own pace.
  const shownScene: Layer = {
    ...layer(0, sceneName, timeline.scene, { anchor: center, position: center, scale, opacity }),
    refId: 'comp_0',
    w: width,
    h: height,
    ...(time && { tm: time }),
  };
  // Belongs to the scene composition, not the top level, so it scales and fades along with the
  // artwork.
  const captionLayer = text(caption, palette.highlight, [373.758, 988], pass);
  return {
    v: '4.8.0',
    fr: frameRate,
    ip: 0,
    op: frames,
    w: width,
    h: height,
    nm: name,
    ddd: 0,
    meta: { g: 'scripts/animations' },
    assets: [
      {
        id: 'comp_0',
        nm: '',
        layers: scene(artwork, palette, [...(guides.aboveCaption ?? []), captionLayer]),
      },
      { id: 'comp_1', nm: '', layers: tile(artwork, palette) },
    ],
    fonts: { list: [captionFont] },
    layers: numbered([
      ...(guides.aboveScene ?? []),
      shownScene,
      card(palette.card, frames),
      ...(guides.belowCard ?? []),
    ]),
    markers: [{ tm: timeline.still, cm: 'reduced motion', dr: 0 }],
  };
};
