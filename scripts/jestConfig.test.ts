import { win32 } from 'node:path';

import { globsToMatcher, replacePathSepForGlob } from 'jest-util';

import { projects } from '../jest.config';

const folder = 'C:\\member-app';

// Jest keeps the backslash before "{", which then no longer separates folders.
it.each(projects)('finds the $displayName tests on Windows', ({ testMatch }) => {
  const patterns = testMatch.map((pattern) => win32.normalize(pattern.replace('<rootDir>', folder)));
  const isTest = globsToMatcher(patterns.map(replacePathSepForGlob));
  expect(isTest(`${folder}\\src\\ui\\overlay\\Overlay.browser.test.tsx`)).toBe(true);
});
