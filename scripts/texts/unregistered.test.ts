import { resolve } from 'node:path';

import { readModule } from './modules';
import { unregisteredTexts } from './unregistered';

it('registers every text that an area shows', () => {
  const problems = unregisteredTexts(resolve('src/app/index.ts'), readModule);
  expect(problems.map((problem) => problem.replaceAll(`${resolve('.')}/`, ''))).toEqual([]);
});
