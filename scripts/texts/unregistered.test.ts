import { resolve } from 'node:path';

import { type Module, readModule } from './modules';
import { unregisteredTexts } from './unregistered';

it('registers every translation that an area uses', () => {
  const problems = unregisteredTexts(resolve('src/app/index.ts'), readModule);
  expect(problems.map((problem) => problem.replaceAll(`${resolve('.')}/`, ''))).toEqual([]);
});

it('only counts translations registered at startup or by the same area', () => {
  const module = (parts: Partial<Module>): Module => ({
    imports: [],
    sideEffects: [],
    lazyImports: [],
    reads: [],
    registers: [],
    ...parts,
  });
  const modules: Record<string, Module> = {
    start: module({ imports: ['startTexts'], lazyImports: ['claims'], reads: [['navigation.home']] }),
    startTexts: module({ registers: ['navigation.home', 'screens.general'] }),
    claims: module({
      imports: ['card', 'claimTexts', 'filter'],
      sideEffects: ['claimTexts'],
      lazyImports: ['coverage'],
      reads: [['navigation.home'], ['components.filter.title']],
    }),
    filter: module({ registers: ['components.filter'], reads: [['components.filter.title']] }),
    claimTexts: module({ registers: ['screens.claims'] }),
    card: module({ imports: ['claims'], reads: [['screens.claims.error']] }),
    coverage: module({
      registers: ['screens.coverageDetail'],
      reads: [['screens.claims.error'], ['screens.coverageDetail.title']],
    }),
  };
  expect(unregisteredTexts('start', (path) => modules[path])).toEqual([
    "claims shows components.filter.title, but claims doesn't register components.filter",
    "coverage shows screens.claims.error, but coverage doesn't register screens.claims",
    "coverage shows screens.coverage.title, but coverage doesn't register screens.coverage",
  ]);
});
