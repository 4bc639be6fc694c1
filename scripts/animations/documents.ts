import { captions, type CaptionLanguage, type Search } from '../../src/resources/animations/captions.ts';

import { map, medicines } from './artwork.ts';
import { backdrop, documentOf, type Composition } from './composition.ts';
import { glyphsOf } from './glyphs.ts';
import { pass } from './motion.ts';
import { palettes, type Scheme } from './palette.ts';
import { text } from './scene.ts';
import { looping, fading } from './timeline.ts';

interface Variant {
  language: CaptionLanguage;
  scheme: Scheme;
}

type Builder = (variant: Variant) => Composition;

const shared = (search: Search, { language, scheme }: Variant) => ({
  caption: captions[search][language],
  palette: palettes[scheme],
});

/** A blank off-canvas text layer that keeps the caption's style available in an editor. */
const placeholderText = (words: string, scheme: Scheme, frames: number) =>
  text(words, palettes[scheme].highlight, [1380, 1386], frames);

const pharmacyAnimation =
  (search: Search, name: string, artwork: typeof map): Builder =>
  (variant) => {
    const { palette, caption } = shared(search, variant);
    return {
      name,
      caption,
      palette,
      artwork: artwork(palette),
      timeline: fading,
      guides: {
        aboveCaption: [placeholderText(' ', variant.scheme, pass)],
        belowCard: variant.scheme === 'dark' ? [backdrop(palette.card, fading.frames)] : [],
      },
    };
  };

const providerAnimation: Builder = (variant) => {
  const { palette, caption } = shared('pcp', variant);
  const spanish = variant.language === 'es';
  const timeline = spanish ? fading : looping;
  return {
    name: spanish ? 'Change PCP Spanish' : 'Change PCP',
    caption,
    palette,
    artwork: map(palette),
    timeline,
    guides: { aboveScene: [placeholderText(spanish ? '  ' : ' ', variant.scheme, timeline.frames)] },
  };
};

const builders: Record<Search, Builder> = {
  drug: pharmacyAnimation('drug', 'Drug Search', medicines),
  pharmacy: pharmacyAnimation('pharmacy', 'Pharmacy Search', map),
  pcp: providerAnimation,
};

const languages: readonly CaptionLanguage[] = ['en', 'es'];
const schemes: readonly Scheme[] = ['light', 'dark'];

/** The file name and JSON content of every animation. */
export const documents = (): [name: string, text: string][] =>
  (Object.keys(builders) as Search[]).flatMap((search) =>
    languages.flatMap((language) =>
      schemes.map((scheme): [string, string] => [
        `${search}-${language}-${scheme}.json`,
        `${JSON.stringify(documentOf(builders[search]({ language, scheme })))}\n`,
      ]),
    ),
  );

const allCaptions = Object.values(captions).flatMap((caption) => Object.values(caption));

/** The glyph outlines are nearly half of an animation, so all animations share one file of them. */
export const glyphFile = (): [name: string, text: string] => [
  'glyphs.json',
  `${JSON.stringify(glyphsOf(allCaptions.join('')))}\n`,
];
