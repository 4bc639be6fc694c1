import { writeFileSync } from 'node:fs';

import { documents, glyphFile } from './documents.ts';

/** Run `node scripts/run.mjs scripts/animations/write.ts` after changing the artwork, a color or a caption. */
const folder = 'src/resources/animations/documents';

for (const [name, document] of [...documents(), glyphFile()]) {
  writeFileSync(`${folder}/${name}`, document);
  console.log(`${name} ${(document.length / 1024).toFixed(1)} kB`);
}
