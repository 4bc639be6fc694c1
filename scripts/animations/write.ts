import { writeFileSync } from 'node:fs';

import { documents } from './films.ts';

/** Run with `node scripts/animations/write.ts` after a change of a drawing, a colour or a caption. */
const folder = 'src/resources/animations/documents';

for (const [name, document] of documents()) {
  writeFileSync(`${folder}/${name}`, document);
  console.log(`${name} ${(document.length / 1024).toFixed(1)} kB`);
}
