import { readFileSync } from 'node:fs';

import { documents } from './documents';

const folder = 'src/resources/animations/documents';

interface Glyph {
  ch: string;
  w: number;
}

describe.each(documents())('%s', (name, text) => {
  it('matches the output of `node scripts/animations/write.ts`', () => {
    expect(readFileSync(`${folder}/${name}`, 'utf8') === text).toBe(true);
  });

  it('has a caption that fits into the card', () => {
    const { chars, assets } = JSON.parse(text);
    const widths = new Map(chars.map(({ ch, w }: Glyph) => [ch, w]));
    const [{ layers }] = assets;
    const caption = layers.find(({ ty, nm }: { ty: number; nm: string }) => ty === 5 && nm.trim());
    const captionWidth =
      [...caption.nm].reduce((sum, character) => sum + Number(widths.get(character)), 0) * 0.48 * 0.637;
    expect(captionWidth).toBeGreaterThan(150);
    expect(captionWidth).toBeLessThan(430 - 2 * 20);
  });
});
