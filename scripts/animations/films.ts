import { captions, type CaptionLanguage, type Search } from '../../src/resources/animations/captions.ts';

import { endless, fading } from './course.ts';
import { backdrop, documentOf, type Film } from './document.ts';
import { map, medicines } from './drawings.ts';
import { pass } from './motion.ts';
import { palettes, type Scheme } from './palette.ts';
import { text } from './scene.ts';

interface Variant {
  language: CaptionLanguage;
  scheme: Scheme;
}

type Script = (variant: Variant) => Film;

const shared = (search: Search, { language, scheme }: Variant) => ({
  caption: captions[search][language],
  palette: palettes[scheme],
});

/** An empty text outside the picture: it draws nothing and keeps the caption's style at hand. */
const spareText = (words: string, scheme: Scheme, frames: number) =>
  text(words, palettes[scheme].highlight, [1380, 1386], frames);

const pharmacyFilm =
  (search: Search, name: string, artwork: typeof map): Script =>
  (variant) => {
    const { palette, caption } = shared(search, variant);
    return {
      name,
      caption,
      palette,
      artwork: artwork(palette),
      course: fading,
      aids: {
        aboveCaption: [spareText(' ', variant.scheme, pass)],
        belowCard: variant.scheme === 'dark' ? [backdrop(palette.card, fading.frames)] : [],
      },
    };
  };

const providerFilm: Script = (variant) => {
  const { palette, caption } = shared('pcp', variant);
  const spanish = variant.language === 'es';
  const course = spanish ? fading : endless;
  return {
    name: spanish ? 'Change PCP Spanish' : 'Change PCP',
    caption,
    palette,
    artwork: map(palette),
    course,
    aids: { aboveScene: [spareText(spanish ? '  ' : ' ', variant.scheme, course.frames)] },
  };
};

const scripts: Record<Search, Script> = {
  drug: pharmacyFilm('drug', 'Drug Search', medicines),
  pharmacy: pharmacyFilm('pharmacy', 'Pharmacy Search', map),
  pcp: providerFilm,
};

const languages: readonly CaptionLanguage[] = ['en', 'es'];
const schemes: readonly Scheme[] = ['light', 'dark'];

/** The text of every document, by its file name. */
export const documents = (): [name: string, text: string][] =>
  (Object.keys(scripts) as Search[]).flatMap((search) =>
    languages.flatMap((language) =>
      schemes.map((scheme): [string, string] => [
        `${search}-${language}-${scheme}.json`,
        `${JSON.stringify(documentOf(scripts[search]({ language, scheme })))}\n`,
      ]),
    ),
  );
