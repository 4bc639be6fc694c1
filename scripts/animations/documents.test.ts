import { readFileSync } from 'node:fs';

import { documents, glyphFile } from './documents';

const folder = 'src/resources/animations/documents';

interface Glyph {
  ch: string;
  w: number;
}

const glyphs: Glyph[] = JSON.parse(glyphFile()[1]);
const widths = new Map(glyphs.map(({ ch, w }) => [ch, w]));

it.each([...documents(), glyphFile()])(
  '%s matches the output of `node scripts/run.mjs scripts/animations/write.ts`',
  (name, text) => {
    expect(readFileSync(`${folder}/${name}`, 'utf8') === text).toBe(true);
  },
);

it.each(documents())('%s has a caption that fits into the card', (_, text) => {
  const { assets } = JSON.parse(text);
  const [{ layers }] = assets;
  const caption = layers.find(({ ty, nm }: { ty: number; nm: string }) => ty === 5 && nm.trim());
  const captionWidth =
    [...caption.nm].reduce((sum, character) => sum + Number(widths.get(character)), 0) * 0.48 * 0.637;
  expect(captionWidth).toBeGreaterThan(150);
  expect(captionWidth).toBeLessThan(430 - 2 * 20);
});
