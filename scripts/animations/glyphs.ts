import { readFileSync } from 'node:fs';

import opentype from 'opentype.js';

import { pathsFrom, round } from './paths.ts';

const fontFile = 'node_modules/@expo-google-fonts/open-sans/700Bold/OpenSans_700Bold.ttf';

export const captionFont = {
  origin: 0,
  fPath: '',
  fClass: '',
  fFamily: 'Open Sans',
  fWeight: '',
  fStyle: 'Bold',
  fName: 'OpenSans-Bold',
  ascent: 75.9994506835938,
};

export const captionSize = 48;

/** The format defines glyph outlines at this size, regardless of the rendered font size. */
const outlineSize = 100;

const readFont = () => {
  const { buffer, byteOffset, byteLength } = readFileSync(fontFile);
  // eslint-disable-next-line import/no-named-as-default-member -- Node finds no named exports in this package.
  return opentype.parse(buffer.slice(byteOffset, byteOffset + byteLength));
};

/** The outlines of a text's characters, so that the caption looks the same without the font. */
export const glyphsOf = (text: string) => {
  const font = readFont();
  return [...new Set(text)].map((character) => {
    const glyph = font.charToGlyph(character);
    const outlines = pathsFrom(glyph.getPath(0, 0, outlineSize).toPathData(2));
    const shapes = outlines.map((path, index) => ({
      ind: index,
      ty: 'sh',
      ix: index + 1,
      ks: { a: 0, k: path },
    }));
    return {
      ch: character,
      size: captionSize,
      style: captionFont.fStyle,
      w: round(((glyph.advanceWidth ?? 0) / font.unitsPerEm) * outlineSize),
      data: shapes.length ? { shapes: [{ ty: 'gr', it: shapes, nm: character }] } : {},
      fFamily: captionFont.fFamily,
    };
  });
};
